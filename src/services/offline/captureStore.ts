/*
 * Keeps waiting captures, refused captures and whole pictures in SQLite, and shows each person
 * their own rows plus those without an owner. Reads and changes wait for the schema first, and
 * every change to capture rows runs in one transaction. A capture enters as pending and is then
 * removed or moved to refused. Once no table names its picture, remove puts the path on the
 * finished_picture list, and clearFinishedPictures deletes the file afterwards, outside the
 * transaction.
 */
import { doOnce } from '@/platform/doOnce';
import type { Position } from '@/platform/location';
import type { SqlDatabase, SqlRow, SqlStatements, SqlValue } from '@/platform/sql';
import { warn } from '@/platform/warn';
import type { CaptureRow } from '@/store/types';
import { toCapture, toColumns, toPictureColumns, type FullPictureRow, type NewCapture, type NewFullPicture } from './captureRows';
import { utcTextOf } from './captureTime';
import { createSchema, tables } from './schema';
import { withRefusal, type Refusal } from './siteShift';

type TableKey = keyof typeof tables;

/** Rows of one person; those without an owner are everybody's. */
const isMine = (requestId: string) =>
  `NOT EXISTS (SELECT 1 FROM capture_owner AS owner WHERE owner.req_uuid = ${requestId} AND emp_id <> ?)`;

/**
 * Each query ends inside its WHERE clause, so callers can append AND or ORDER BY; the employee id
 * must be the first bound value. A whole picture belongs to the owner of its first request id:
 * 'r1*r2' gives 'r1', and the appended '*' lets a lone 'r1' work too.
 */
const ownRows = {
  pending: `SELECT * FROM ${tables.pending.name} AS log WHERE ${isMine('log.req_uuid')}`,
  refused: `SELECT * FROM ${tables.refused.name} AS log WHERE ${isMine('log.req_uuid')}`,
  fullPictures: `SELECT * FROM ${tables.fullPictures.name}
    WHERE ${isMine("substr(uuids, 1, instr(uuids || '*', '*') - 1)")}`,
};

/**
 * Column names go into the SQL text and must come from code; values are bound. A row whose path
 * and session are in the table already is skipped without an error.
 */
const insert = (statements: SqlStatements, table: TableKey, columns: Record<string, SqlValue>) =>
  statements.run(
    `INSERT OR IGNORE INTO ${tables[table].name}(${Object.keys(columns).join(', ')})
      VALUES (${Object.keys(columns).map(() => '?').join(', ')})`,
    Object.values(columns),
  );

/**
 * Uses ?1 throughout, so one bound path serves every table's check.
 */
const isNamedNowhere = Object.values(tables)
  .map(({ name }) => `NOT EXISTS (SELECT 1 FROM ${name} WHERE image_path = ?1)`)
  .join(' AND ');

/** The tables of the phone's captures. Writers and deleters settle after the commit. */
export function createCaptureStore(database: SqlDatabase, employee: () => string | undefined) {
  // Handed out as well, so that the schema can be made at startup before anything is stored.
  const ready = doOnce(() => createSchema(database));

  const change = async (work: (statements: SqlStatements) => Promise<void>) => {
    await ready();
    return database.transaction(work);
  };
  const read = async <Row extends object>(sql: string, values: SqlValue[] = []) => {
    await ready();
    return database.all<Row>(sql, values);
  };

  // Without an owner no entry is written and the row is everybody's. Empty ids are left out, as
  // they would tie unrelated captures to one person. An id that has an owner keeps it. The path
  // leaves the finished list because a row names it again; otherwise the next clean-up would
  // delete a picture still in use.
  const insertOwned = async (statements: SqlStatements, table: TableKey, columns: Record<string, SqlValue>, ids: string[], owner?: string) => {
    await insert(statements, table, columns);
    for (const requestId of owner ? ids.filter(Boolean) : [])
      await statements.run('INSERT OR IGNORE INTO capture_owner VALUES (?, ?)', [requestId, owner!]);
    await statements.run('DELETE FROM finished_picture WHERE image_path = ?', [columns.image_path]);
  };

  const list = async (table: 'pending' | 'refused') =>
    (await read<SqlRow>(`${ownRows[table]} ORDER BY image_id`, [employee() ?? ''])).map(toCapture);

  return {
    ready,
    /** All faces of one press with the whole picture behind them, or none. */
    addPending: (faces: readonly NewCapture[], whole?: NewFullPicture, owner = employee()) =>
      change(async (statements) => {
        for (const face of faces) await insertOwned(statements, 'pending', toColumns(face), [face.reqUUID], owner);
        if (whole) await insertOwned(statements, 'fullPictures', toPictureColumns(whole), whole.uuids.split('*'), owner);
      }),

    /** Where a waiting capture was made, once that is found: the capture itself is stored before. */
    setPosition: (reqUUID: string, { latitude, longitude }: Pick<Position, 'latitude' | 'longitude'>) =>
      change(async (statements) => {
        // Only waiting rows are touched; if the capture has been removed or refused meanwhile, the
        // update matches nothing.
        const sql = `UPDATE ${tables.pending.name} SET latitude = ?, longitude = ? WHERE req_uuid = ?`;
        await statements.run(sql, [latitude, longitude, reqUUID]);
      }),

    pending: () => list('pending'),
    refused: () => list('refused'),
    async fullPictures(): Promise<FullPictureRow[]> {
      const rows = await read<FullPictureRow>(`${ownRows.fullPictures} ORDER BY image_id`, [employee() ?? '']);
      return rows.map((row) => ({ ...row, session_id: utcTextOf(row.session_id) }));
    },

    /** The pictures that still belong to somebody's capture. */
    async picturePaths(): Promise<string[]> {
      // Asks for everybody's rows, not just those of the signed-in person, since callers delete
      // files that aren't in this list. UNION drops paths that occur twice.
      const sql = Object.values(tables).map(({ name }) => `SELECT image_path FROM ${name}`);
      return (await read<{ image_path: string }>(sql.join(' UNION '))).map(({ image_path }) => image_path);
    },

    /** The waiting faces of the press that was stored next after the given row. */
    async nextPending(after: number): Promise<CaptureRow[]> {
      const next = `${ownRows.pending} AND image_id > ? ORDER BY image_id`;
      // Finds the next press by its lowest image_id; ids start at 1, so 0 begins with the oldest
      // row.
      const [first] = await read<SqlRow>(`${next} LIMIT 1`, [employee() ?? '', after]);
      if (!first) return [];
      // Compares with session_id as it is stored, before toCapture converts it, so that an old row
      // in UTC text still finds its companions.
      const rows = await read<SqlRow>(`${ownRows.pending} AND session_id = ? AND image_id > ? ORDER BY image_id`, [
        employee() ?? '', first.session_id, after,
      ]);
      return rows.map(toCapture);
    },

    remove: (table: TableKey, path: string) =>
      change(async (statements) => {
        await statements.run(`DELETE FROM ${tables[table].name} WHERE image_path = ?`, [path]);
        // Must follow the delete, or the row just removed would still count as naming the picture.
        // The path is noted in the same transaction, so a file can't be forgotten if the app stops
        // before deleting it.
        await statements.run(`INSERT OR IGNORE INTO finished_picture SELECT ?1 WHERE ${isNamedNowhere}`, [path]);
      }),

    /** Moves the waiting captures of some pictures to the refused ones, each with its reason: all of them or none. */
    refuse: (refusals: Readonly<Record<string, Refusal>>) =>
      change(async (statements) => {
        const sql = `SELECT * FROM ${tables.pending.name} WHERE image_path = ?`;
        for (const [path, refusal] of Object.entries(refusals))
          for (const { image_id, ...row } of await statements.all(sql, [path])) {
            const site_shift = withRefusal(String(row.site_shift ?? ''), refusal);
            await insert(statements, 'refused', { ...row, site_shift });
            await statements.run(`DELETE FROM ${tables.pending.name} WHERE image_id = ?`, [image_id]);
          }
      }),

    /** Deletes the files that no row names any more, also those that an earlier run left over. */
    async clearFinishedPictures(removeFile: (path: string) => Promise<void>): Promise<void> {
      for (const { image_path } of await read<{ image_path: string }>('SELECT image_path FROM finished_picture')) {
        try {
          // The entry goes only after the file has gone. If removal fails, the path stays listed
          // for a later call and the loop carries on with the next picture.
          await removeFile(image_path);
          await database.run('DELETE FROM finished_picture WHERE image_path = ?', [image_path]);
        } catch (error) {
          warn('A sent picture is still to be deleted', error);
        }
      }
    },
  };
}

export type CaptureStore = ReturnType<typeof createCaptureStore>;
