import type { SqlDatabase, SqlStatements } from '@/platform/sql';

const captureColumns =
  'image_id INTEGER PRIMARY KEY AUTOINCREMENT, image_path VARCHAR, session_id VARCHAR, shift_id VARCHAR, ' +
  'site_id VARCHAR, site_shift VARCHAR, longitude VARCHAR, latitude VARCHAR, supervisor VARCHAR, req_uuid VARCHAR, ' +
  'role_id VARCHAR, login_time VARCHAR, UNIQUE(image_path, session_id)';

/** Each table with the key-value item that records its creation. */
export const tables = {
  pending: { name: 'user_attendance_log', columns: captureColumns, flag: 'table' },
  refused: { name: 'user_attendance_logs_rejected', columns: captureColumns, flag: 'table_logs' },
  fullPictures: {
    name: 'full_face_image_log',
    columns:
      'image_id INTEGER PRIMARY KEY AUTOINCREMENT, image_path VARCHAR, session_id VARCHAR, uuids VARCHAR, ' +
      'UNIQUE(image_path, session_id)',
    flag: 'fullImageTable',
  },
} as const;

type Table = (typeof tables)[keyof typeof tables];

/** Who made a capture, by its request id. Captures of earlier versions have no entry. */
const owners = 'CREATE TABLE IF NOT EXISTS capture_owner(req_uuid VARCHAR PRIMARY KEY, emp_id VARCHAR)';
/** Pictures that no row names any more; they leave the list once their file is gone. */
const finishedPictures = 'CREATE TABLE IF NOT EXISTS finished_picture(image_path VARCHAR PRIMARY KEY)';

const namesIn = ({ name }: Table) => `SELECT req_uuid FROM ${name} WHERE req_uuid IS NOT NULL`;
const forgetOwnersOfNothing = `DELETE FROM capture_owner
  WHERE req_uuid NOT IN (${namesIn(tables.pending)}) AND req_uuid NOT IN (${namesIn(tables.refused)})
  AND NOT EXISTS (SELECT 1 FROM ${tables.fullPictures.name} WHERE instr(uuids, capture_owner.req_uuid))`;

/** Earlier versions stored no role, and not which shift a capture ends. */
async function checkNewColumns(statements: SqlStatements, { name: table }: Table): Promise<void> {
  const columns = await statements.all<{ name: string }>(`PRAGMA table_info(${table})`);
  for (const column of ['role_id', 'login_time'])
    if (!columns.some(({ name }) => name === column)) await statements.run(`ALTER TABLE ${table} ADD COLUMN ${column} VARCHAR`);
}

export const createSchema = (database: SqlDatabase): Promise<void> =>
  database.transaction(async (statements) => {
    for (const { name, columns } of Object.values(tables)) {
      await statements.run(`CREATE TABLE IF NOT EXISTS ${name}(${columns})`);
    }
    await checkNewColumns(statements, tables.pending);
    await checkNewColumns(statements, tables.refused);
    await statements.run(owners);
    await statements.run(finishedPictures);
    await statements.run(forgetOwnersOfNothing);
  });
