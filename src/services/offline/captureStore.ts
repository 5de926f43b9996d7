import type { SqlDatabase, SqlRow, SqlStatements, SqlValue } from '@/platform/sql';
import { toMilliseconds, toUtcText } from './captureTime';
import { createSchema, tables } from './schema';
import { withRefusal, type Refusal } from './siteShift';

/** A stored capture; every reader gets its time in milliseconds and its flag as "1" or "0". */
export interface CaptureRow {
  image_id: number;
  image_path: string;
  session_id: string;
  shift_id: string;
  site_id: string;
  site_shift: string;
  longitude: string | null;
  latitude: string | null;
  /** "1" when the person marked somebody else. */
  supervisor: '0' | '1';
  req_uuid: string;
  role_id: string;
}

export interface FullPictureRow {
  image_id: number;
  image_path: string;
  session_id: string;
  /** The request ids of the capture's faces, joined with "*". */
  uuids: string;
}

export interface NewCapture {
  imagePath: string;
  /** Milliseconds, or UTC text. */
  session: string;
  shiftId: string;
  siteId: string;
  latitude: number | string | null;
  longitude: number | string | null;
  supervisor: boolean | string;
  reqUUID: string;
  roleId?: string;
  /** Made with joinSiteShift. */
  site_shift?: string;
}

type CaptureTable = typeof tables.pending | typeof tables.refused;

const copied = 'image_path, session_id, shift_id, site_id, longitude, latitude, supervisor, req_uuid, role_id';
const isTrue = (flag: unknown) => ['true', '1'].includes(String(flag));
const textOrNull = (value: SqlValue | undefined) => (value === null || value === undefined ? null : String(value));

const toCapture = (row: SqlRow) =>
  ({
    ...row,
    session_id: toMilliseconds(String(row.session_id)),
    site_shift: row.site_shift ?? '',
    role_id: row.role_id ?? '',
    supervisor: isTrue(row.supervisor) ? '1' : '0',
  }) as CaptureRow;

/** Rows of one person; those without an owner are everybody's. */
const mine = (requestId: string) =>
  `NOT EXISTS (SELECT 1 FROM capture_owner WHERE capture_owner.req_uuid = ${requestId} AND emp_id <> ?)`;
const firstOfUuids = "substr(uuids, 1, instr(uuids || '*', '*') - 1)";

const own = async (statements: SqlStatements, requestId: string, employee: string | undefined) => {
  if (requestId && employee)
    await statements.run('INSERT OR IGNORE INTO capture_owner VALUES (?, ?)', [requestId, employee]);
};

/** Notes a picture for deletion unless a row still names it. */
const finishPicture = (statements: SqlStatements, path: string) =>
  statements.run(
    `INSERT OR IGNORE INTO finished_picture SELECT ? WHERE ${Object.values(tables)
      .map(({ name }) => `NOT EXISTS (SELECT 1 FROM ${name} WHERE image_path = ?)`)
      .join(' AND ')}`,
    [path, path, path, path],
  );

/** The tables of the phone's captures. Writers and deleters settle after the commit. */
export function createCaptureStore(database: SqlDatabase, employee: () => string | undefined) {
  let created: Promise<void> | undefined;
  /** A creation that failed at start is tried again by whoever comes next. */
  const ready = () =>
    (created ??= createSchema(database).catch((error) => {
      created = undefined;
      throw error;
    }));

  const change = async <T>(work: (statements: SqlStatements) => Promise<T>) => {
    await ready();
    return database.transaction(work);
  };
  const read = async <Row extends object>(sql: string, values: SqlValue[]) => {
    await ready();
    return database.all<Row>(sql, values);
  };

  const insert = (table: CaptureTable, capture: NewCapture) =>
    change(async (statements) => {
      await statements.run(
        `INSERT OR IGNORE INTO ${table.name}(image_path, session_id, shift_id, site_id, site_shift, longitude, latitude,
          supervisor, req_uuid, role_id) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
        [
          capture.imagePath,
          toMilliseconds(capture.session),
          capture.shiftId,
          capture.siteId,
          capture.site_shift ?? '',
          textOrNull(capture.longitude),
          textOrNull(capture.latitude),
          isTrue(capture.supervisor) ? '1' : '0',
          capture.reqUUID,
          capture.roleId ?? '',
        ],
      );
      await own(statements, capture.reqUUID, employee());
      await statements.run('DELETE FROM finished_picture WHERE image_path = ?', [capture.imagePath]);
    });

  const list = async (table: CaptureTable) =>
    (await read<SqlRow>(`SELECT * FROM ${table.name} WHERE ${mine('req_uuid')} ORDER BY image_id`, [employee() ?? '']))
      .map(toCapture);

  const remove = (table: keyof typeof tables, path: string) =>
    change(async (statements) => {
      await statements.run(`DELETE FROM ${tables[table].name} WHERE image_path = ?`, [path]);
      await finishPicture(statements, path);
    });

  return {
    ready,
    addPending: (capture: NewCapture) => insert(tables.pending, capture),
    addRefused: (capture: NewCapture) => insert(tables.refused, capture),
    addFullPicture: ({ imagePath, session, uuids }: { imagePath: string; session: string; uuids: string }) =>
      change(async (statements) => {
        await statements.run(
          `INSERT OR IGNORE INTO ${tables.fullPictures.name}(image_path, session_id, uuids) VALUES (?, ?, ?)`,
          [imagePath, toUtcText(session), uuids],
        );
        for (const requestId of uuids.split('*')) await own(statements, requestId, employee());
      }),

    pending: () => list(tables.pending),
    refused: () => list(tables.refused),
    fullPictures: () =>
      read<FullPictureRow>(
        `SELECT * FROM ${tables.fullPictures.name} WHERE ${mine(firstOfUuids)} ORDER BY image_id`,
        [employee() ?? ''],
      ),

    /** The waiting capture that was stored next after the given one. */
    async nextPending(after: number): Promise<CaptureRow | undefined> {
      const rows = await read<SqlRow>(
        `SELECT * FROM ${tables.pending.name} WHERE image_id > ? AND ${mine('req_uuid')} ORDER BY image_id LIMIT 1`,
        [after, employee() ?? ''],
      );
      return rows.map(toCapture)[0];
    },

    remove,

    /** Moves the waiting captures of a picture to the refused ones. */
    refuse: (path: string, refusal: Refusal) =>
      change(async (statements) => {
        const rows = await statements.all<CaptureRow>(`SELECT * FROM ${tables.pending.name} WHERE image_path = ?`, [path]);
        for (const { image_id, site_shift } of rows) {
          await statements.run(
            `INSERT OR IGNORE INTO ${tables.refused.name}(site_shift, ${copied})
              SELECT ?, ${copied} FROM ${tables.pending.name} WHERE image_id = ?`,
            [withRefusal(site_shift ?? '', refusal), image_id],
          );
          await statements.run(`DELETE FROM ${tables.pending.name} WHERE image_id = ?`, [image_id]);
        }
      }),

    /** Deletes the files that no row names any more, also those that an earlier run left over. */
    async clearFinishedPictures(removeFile: (path: string) => Promise<void>): Promise<void> {
      const rows = await read<{ image_path: string }>('SELECT image_path FROM finished_picture', []);
      for (const { image_path } of rows) {
        try {
          await removeFile(image_path);
          await database.run('DELETE FROM finished_picture WHERE image_path = ?', [image_path]);
        } catch (error) {
          console.warn('A sent picture is still to be deleted', (error as Error).message);
        }
      }
    },
  };
}

export type CaptureStore = ReturnType<typeof createCaptureStore>;
