/*
 * Stands in for the native side of Expo's modules, so that the app's own code can run against a
 * Device. Each group builds answers named by module, class and member, and answersOf merges them
 * into one table. An answer for a member of a class gets the object it was called on first and
 * then the arguments. What must outlast a start of the app is kept in the Device, while handles
 * such as an open database or a fetched response hang on the object itself.
 */
import { createHash, getRandomValues } from 'node:crypto';
import initSqlJs, { type Database } from 'sql.js';
import appConfig from '../../app.config';
import type { Device } from './device';
import type { Answers } from './modules';

/**
 * Objects of the native classes, on which the answers put fields of their own, such as `address`,
 * `prepared` or `rows`, for later calls to read.
 */
type Self = Record<string, any>;

const fine = 'android.permission.ACCESS_FINE_LOCATION';
const coarse = 'android.permission.ACCESS_COARSE_LOCATION';
const notifications = 'android.permission.POST_NOTIFICATIONS';

/**
 * Encryption only has to survive a round trip: encryptAsync gives the bytes as base64, and
 * decryptAsync returns those that fromCombined has wrapped. No answer looks at the key, so an
 * imported one can be a bare object. `void` keeps the Map that `set` returns from reaching the
 * app.
 */
const security = ({ secrets }: Device): Answers => ({
  'ExpoCrypto.getRandomValues': getRandomValues,
  'ExpoCrypto.digestStringAsync': (_: string, text: string) => createHash('sha256').update(text).digest('hex'),
  'ExpoCryptoAES.EncryptionKey.generate': () => ({ encoded: async () => 'a2V5' }),
  'ExpoCryptoAES.EncryptionKey.import': () => ({}),
  'ExpoCryptoAES.encryptAsync': (bytes: Uint8Array) => ({ combined: async () => Buffer.from(bytes).toString('base64') }),
  'ExpoCryptoAES.SealedData.fromCombined': (bytes: Uint8Array) => ({ bytes }),
  'ExpoCryptoAES.decryptAsync': ({ bytes }: Self) => bytes,
  'ExpoSecureStore.getValueWithKeyAsync': (key: string) => secrets.get(key) ?? null,
  'ExpoSecureStore.setValueWithKeyAsync': (value: string, key: string) => void secrets.set(key, value),
});

/** SQLite does so as it opens what a killed app has left. */
function rollBack(database: Database) {
  try {
    // Undoes a transaction that was cut off halfway. SQLite throws if none is open, which is the
    // usual case and no error here.
    database.run('ROLLBACK');
  } catch {
    // nothing was open
  }
  return database;
}

const storage = async (device: Device): Promise<Answers> => {
  const { files, databases, readFile } = device;
  // sql.js loads its engine asynchronously, which is why this group alone has to be awaited.
  const { Database } = await initSqlJs();
  return {
    'FileSystem.documentDirectory': 'file:///files/',
    'FileSystem.cacheDirectory': 'file:///cache/',
    'FileSystem.FileSystemFile.new': (file: Self, uri: string) => void (file.address = uri),
    'FileSystem.FileSystemFile.uri': (file: Self) => file.address,
    'FileSystem.FileSystemFile.exists': ({ uri }: Self) => files.has(uri),
    'FileSystem.FileSystemFile.base64': ({ uri }: Self) => readFile(uri),
    'FileSystem.FileSystemFile.write': ({ uri }: Self, content: string) => void files.set(uri, content),
    'FileSystem.FileSystemFile.copy': ({ uri }: Self, to: Self) => void files.set(to.uri, readFile(uri)),
    'FileSystem.FileSystemFile.delete': ({ uri }: Self) => readFile(uri) && files.delete(uri),
    'FileSystem.FileSystemDirectory.new': (folder: Self, uri: string) => void (folder.address = uri),
    'FileSystem.FileSystemDirectory.uri': (folder: Self) => folder.address,
    'FileSystem.FileSystemDirectory.listAsRecords': () => [...files.keys()].map((uri) => ({ uri, isDirectory: false })),

    'ExpoSQLite.defaultDatabaseDirectory': '/data/files/SQLite',
    'ExpoSQLite.NativeDatabase.new'(database: Self, path: string) {
      // A path opened before gets the same database again, with its rows, even after a new start
      // of the app. Only an unknown path begins empty.
      databases.set(path, (database.open = rollBack(databases.get(path) ?? new Database())));
    },
    'ExpoSQLite.NativeDatabase.prepareAsync'(database: Self, statement: Self, source: string) {
      // A full phone refuses an INSERT as soon as it is prepared; reading goes on working.
      if (/^INSERT/.test(source)) device.checkSpace('databases');
      statement.prepared = database.open.prepare(source);
    },
    'ExpoSQLite.NativeStatement.runAsync'(statement: Self, database: Self, values: object) {
      // Values are bound by position, in the order of the object's keys. All rows are then fetched
      // at once: the first goes back with the result and getAllAsync hands out the rest, so of
      // three rows it gives two. Without rows the first is null.
      statement.prepared.bind(Object.values(values));
      statement.rows = [];
      while (statement.prepared.step()) statement.rows.push(statement.prepared.get());
      return { changes: database.open.getRowsModified(), firstRowValues: statement.rows.shift() ?? null };
    },
    'ExpoSQLite.NativeStatement.getAllAsync': ({ rows }: Self) => rows,
    'ExpoSQLite.NativeStatement.getColumnNamesAsync': ({ prepared }: Self) => prepared.getColumnNames(),
  };
};

/**
 * Returns a function, so that the state is read when the app asks and not when the table is built.
 * One refusal still leaves canAskAgain true, a second makes it false.
 */
const permissionOf = (device: Device, permission: string) => () => ({
  status: device.answerTo(permission),
  granted: device.isGranted(permission),
  canAskAgain: device.canAsk(permission),
});

const place = (device: Device): Answers => {
  // The approximate location decides whether the permission counts as granted. If only the precise
  // one is refused, the answer is granted with the accuracy 'coarse'.
  const permission = () => ({
    ...permissionOf(device, coarse)(),
    android: { accuracy: device.isGranted(fine) ? 'fine' : device.isGranted(coarse) ? 'coarse' : 'none' },
  });
  return {
    'ExpoLocation.hasServicesEnabledAsync': true,
    'ExpoLocation.getForegroundPermissionsAsync': permission,
    'ExpoLocation.requestForegroundPermissionsAsync': () => device.ask(fine, coarse).then(permission),
    'ExpoLocation.getCurrentPositionAsync'() {
      if (!device.isGranted(coarse)) throw new Error('Not authorised to use location services');
      if (!device.hasPosition) throw new Error('Current location is unavailable');
      // Without the precise permission the position is rounded: 13 and 77.6 instead of 12.97 and
      // 77.59.
      return { coords: device.isGranted(fine) ? { latitude: 12.97, longitude: 77.59 } : { latitude: 13, longitude: 77.6 } };
    },
  };
};

const camera = ({ takePicture }: Device): Answers => ({
  'ExpoCamera.View.takePicture': takePicture,
  'ExpoImageManipulator.manipulate'(this: Self) {
    // Makes a context without running its constructor. crop and resize return that same context,
    // so that the calls can be chained up to renderAsync.
    return Object.create(this.Context.prototype);
  },
  'ExpoImageManipulator.Context.crop': (context: Self) => context,
  'ExpoImageManipulator.Context.resize': (context: Self) => context,
  'ExpoImageManipulator.Context.renderAsync': () => ({
    // Each save puts a new file on the phone, so its address can be read afterwards. The size
    // stays 3000 by 4000, whatever was cropped.
    saveAsync: async () => ({ ...takePicture(), base64: '/9j/AAAA' }),
    release: () => undefined,
  }),
});

/**
 * The number that `download` returns is the place in the list of downloads, so `find` only has to
 * look there.
 */
const documents = ({ files, downloads, viewed, download }: Device): Answers => ({
  'Downloads.start': ({ url, name }: Self) => download(url, name),
  'Downloads.find': (id: number) => downloads[id],
  'ExpoIntentLauncher.startActivity': (_action: string, { data }: Self) => void viewed.push(data),
  'ExpoDocumentPicker.getDocumentAsync'() {
    const uri = 'file:///cache/rent.pdf';
    // The file must exist before its address is handed out, as reading an unknown one is refused
    // and noted as a problem.
    files.set(uri, 'JVBERg==');
    return { canceled: false, assets: [{ uri, name: 'rent.pdf', mimeType: 'application/pdf', size: 4 }] };
  },
});

const network = (device: Device): Answers => ({
  'ExpoFetchModule.NativeRequest.new': (request: Self, response: Self) => void (request.response = response),
  async 'ExpoFetchModule.NativeRequest.start'({ response }: Self, url: string, { method }: RequestInit) {
    // `new` has tied the response to the request, so the answer kept here is what `status` reads
    // later. Offline, `send` throws and the app sees the start fail.
    response.answer = await device.send(url, { method });
  },
  'ExpoFetchModule.NativeResponse.status': ({ answer }: Self) => answer.status,
  'ExpoFetchModule.NativeResponse._rawHeaders': [],
});

/**
 * Asking yields no result of its own; the permission is read afresh once the person has answered.
 */
const push = (device: Device): Answers => ({
  'ExpoNotificationPermissionsModule.getPermissionsAsync': permissionOf(device, notifications),
  'ExpoNotificationPermissionsModule.requestPermissionsAsync': () =>
    device.ask(notifications).then(permissionOf(device, notifications)),
  'ExpoPushTokenManager.getDevicePushTokenAsync': 'push-token',
  'ExpoNotificationScheduler.scheduleNotificationAsync': (id: string, content: object, trigger: object) =>
    device.notifications.schedule(id, content, trigger),
  'ExpoNotificationsHandlerModule.handleNotificationAsync': (id: string, behaviour: Self) =>
    device.notifications.present(id, behaviour as never),
  'ExpoNotificationsEmitter.getLastNotificationResponse': () => device.notifications.lastResponse,
  'ExpoNotificationsEmitter.clearLastNotificationResponse': () => void (device.notifications.lastResponse = null),
});

/** What Expo's modules answer on this phone. */
export const answersOf = async (device: Device): Promise<Answers> => ({
  ExponentConstants: {
    manifest: JSON.stringify({ ...appConfig, extra: { ...appConfig.extra, sandboxHost: device.services } }),
  },
  ExpoUpdates: { isEnabled: false },
  'SystemSettings.isTimeAutomatic': true,
  ...security(device),
  ...(await storage(device)),
  ...place(device),
  ...camera(device),
  ...documents(device),
  ...network(device),
  ...push(device),
});
