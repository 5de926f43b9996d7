/*
 * Runs the capture store against an in-memory database and checks what its transactions promise.
 * Each test gets a fresh file, and many reach past the store with raw SQL on that file to build an
 * old table, drop one or add a trigger that fails at a chosen statement. What the store then lists
 * shows whether a change was applied whole or undone.
 */
import type { NewCapture } from './captureRows';
import { createCaptureStore } from './captureStore';
import { readSiteShift } from './siteShift';
import { connectTo, createMemoryFile, openMemoryDatabase } from './testing/memoryDatabase';

/**
 * The session is the UTC text of 1700000000000, so tests can name the same moment in either form.
 */
const capture: NewCapture = {
  imagePath: '/face.jpg',
  session: '2023-11-14 22:13:20',
  shiftId: 'day',
  siteId: 'gate',
  latitude: 12.97,
  longitude: null,
  supervisor: true,
  reqUUID: 'r1',
  roleId: 'guard',
  site_shift: 'Gate:Day',
};

/**
 * Hands out the file beside the store, so that a test can change tables behind the store's back.
 */
async function open() {
  const file = await createMemoryFile();
  const connection = connectTo(file);
  return { file, connection, captures: createCaptureStore(openMemoryDatabase(connection), () => 'emp-1') };
}

test('a table of an earlier version gets its new column and keeps its rows, which are everybody’s', async () => {
  const { file, captures } = await open();
  // Lacks role_id and login_time. As the table exists already, CREATE TABLE IF NOT EXISTS leaves
  // it alone and the two columns have to come from ALTER TABLE.
  file.run(`CREATE TABLE user_attendance_log(image_id INTEGER PRIMARY KEY AUTOINCREMENT, image_path VARCHAR,
    session_id VARCHAR, shift_id VARCHAR, site_id VARCHAR, site_shift VARCHAR, longitude VARCHAR, latitude VARCHAR,
    supervisor VARCHAR, req_uuid VARCHAR, UNIQUE(image_path, session_id))`);
  // No capture_owner entry goes with this row, which is why emp-1 gets to see it.
  file.run(`INSERT INTO user_attendance_log(image_path, session_id, supervisor, req_uuid)
    VALUES ('/old.jpg', '2023-11-14 22:13:20', 'true', 'old')`);
  // The first call on the store creates the schema, so the old table had to be in place before it.
  await captures.addPending([capture]);
  expect(await captures.pending()).toMatchObject([
    { image_path: '/old.jpg', session_id: '1700000000000', supervisor: '1', role_id: '', site_shift: '' },
    { image_path: '/face.jpg', session_id: '1700000000000', supervisor: '1', role_id: 'guard', longitude: null },
  ]);
});

test('storing a capture twice leaves one row; storing that fails is told', async () => {
  const { file, captures } = await open();
  await captures.addPending([capture]);
  // The same moment in the other form: both become '1700000000000', so the unique pair of path and
  // session ignores the second insert.
  await captures.addPending([{ ...capture, session: '1700000000000' }]);
  expect(await captures.pending()).toHaveLength(1);
  // INSERT OR IGNORE passes over duplicates only; a missing table must still reject.
  file.run('DROP TABLE user_attendance_log');
  await expect(captures.addPending([capture])).rejects.toThrow('no such table');
});

test('a capture belongs to who made it, also when somebody else signs in before it is written', async () => {
  let employee = 'emp-1';
  const captures = createCaptureStore(openMemoryDatabase(connectTo(await createMemoryFile())), () => employee);
  // Not awaited yet: the owner is taken when addPending is called, so the switch to emp-2 on the
  // next line comes too late to change it.
  const adding = captures.addPending([capture]);
  employee = 'emp-2';
  await adding;
  expect(await captures.pending()).toEqual([]);
  employee = 'emp-1';
  expect(await captures.pending()).toHaveLength(1);
});

test('faces and whole picture of one press are stored together or not at all', async () => {
  const { file, captures } = await open();
  // The schema must exist before a trigger can be put on one of its tables.
  await captures.ready();
  // The whole picture is written after both faces, so failing here proves that faces already
  // inserted are rolled back.
  file.run("CREATE TRIGGER stop BEFORE INSERT ON full_face_image_log BEGIN SELECT RAISE(ABORT, 'disk full'); END");
  const press = [[capture, { ...capture, imagePath: '/2.jpg', reqUUID: 'r2' }], { imagePath: '/full', session: capture.session, uuids: 'r1*r2' }] as const;
  await expect(captures.addPending(...press)).rejects.toThrow('disk full');
  expect(await captures.pending()).toEqual([]);
  file.run('DROP TRIGGER stop');
  await captures.addPending(...press);
  // Both faces come back from one nextPending call because they share a session; the whole picture
  // keeps its time as UTC text.
  expect([await captures.nextPending(0), await captures.fullPictures()]).toMatchObject([[{ req_uuid: 'r1' }, { req_uuid: 'r2' }], [{ session_id: capture.session }]]);
});

test('a refusal moves the row whole or not at all', async () => {
  const { file, captures } = await open();
  await captures.addPending([capture]);
  // The copy into the refused table comes before this delete, so the failure has to undo the copy
  // as well.
  file.run("CREATE TRIGGER stop BEFORE DELETE ON user_attendance_log BEGIN SELECT RAISE(ABORT, 'disk full'); END");
  // Quotes and SQL in a reason must come back as plain text, which holds because values are bound
  // and not pasted into the statement.
  const refusal = { message: "it's '); DROP TABLE user_attendance_log; --", type: 'X' };
  await expect(captures.refuse({ '/face.jpg': refusal })).rejects.toThrow('disk full');
  expect([await captures.pending(), await captures.refused()]).toEqual([[expect.anything()], []]);
  file.run('DROP TRIGGER stop');
  await captures.refuse({ '/face.jpg': refusal });
  expect(await captures.pending()).toEqual([]);
  const [row] = await captures.refused();
  expect(row).toMatchObject({ req_uuid: 'r1', role_id: 'guard', latitude: '12.97', supervisor: '1' });
  expect(readSiteShift(row.site_shift)).toEqual({ siteName: 'Gate', shiftName: 'Day', ...refusal });
});

test('a picture is deleted once no row names it, also after a deletion that failed', async () => {
  const { captures } = await open();
  const deleted: string[] = [];
  const removeFile = async (path: string) => void deleted.push(path);
  // The face and the whole picture share one path here, so two tables name the same file.
  await captures.addPending([capture], { imagePath: '/face.jpg', session: capture.session, uuids: 'r1' });
  await captures.refuse({ '/face.jpg': { message: '', type: '' } });
  // The whole picture's row still names the path, so it isn't listed as finished and the next call
  // deletes nothing.
  await captures.remove('refused', '/face.jpg');
  await captures.clearFinishedPictures(removeFile);
  expect(deleted).toEqual([]);
  await captures.remove('fullPictures', '/face.jpg');
  jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
  // The failed deletion leaves the path on the list, so the next call tries again; the one after
  // finds the list empty, hence a single deletion in the end.
  await captures.clearFinishedPictures(() => Promise.reject(new Error('busy')));
  await captures.clearFinishedPictures(removeFile);
  await captures.clearFinishedPictures(removeFile);
  expect(deleted).toEqual(['/face.jpg']);
});
