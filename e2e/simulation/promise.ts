/*
 * Judges a played day by comparing what the holder did and read with what the service received and
 * what the phone's databases still hold. All troubles are ended first, so that waiting markings
 * can go out. Then each person who took a picture is signed in again and the offered button is
 * compared with the service's running shift. Only after that are the pictures and the order of
 * markings checked, since the page checks let time pass in which more may be sent. Pictures,
 * markings and rows are matched by time.
 */
import { longestWait, type Holder, type Picture } from './holder';

/** A way to break the promise, with the picture or person that it struck. */
export interface Breach {
  /**
   * Shrinking a day looks for the same kind again, so this text must not hold times or names that
   * differ between runs; those go into the detail.
   */
  kind: string;
  detail: string;
}

interface Row {
  req_uuid: string;
  session_id: string;
  login_time: string;
  site_shift: string;
  /**
   * Null when capture_owner has no row for the request. For a refused row that counts as a breach,
   * since null matches no person.
   */
  emp_id: string | null;
}

const longestShift = 18 * 3600_000;
/**
 * "2027-03-01 03:35:00" becomes "2027-03-01T03:35:00Z". Without the Z it would be read as local
 * time, which under the simulation's Asia/Kolkata is five and a half hours off.
 */
const parse = (utcText: string) => Date.parse(`${utcText.replace(' ', 'T')}Z`);
const siteIds: Record<string, string> = { 'North Annexe': 'site-annexe', 'Store Room': 'site-store' };
/**
 * A marking for others may be booked either way, so undefined makes the check fall back on the
 * type of the reply itself.
 */
const types = { start: 'LOG_IN', end: 'LOG_OUT', others: undefined };

function rowsOf({ phone }: Holder, table: string): Row[] {
  const sql = `SELECT log.*, emp_id FROM ${table} AS log LEFT JOIN capture_owner AS owner ON owner.req_uuid = log.req_uuid`;
  return [...phone.databases.values()].flatMap((database) => {
    const [found] = database.exec(sql);
    return found?.values.map((row) => Object.fromEntries(row.map((value, index) => [found.columns[index], value])) as never) ?? [];
  });
}

const shiftsOf = ({ phone }: Holder, person: string) =>
  phone.world.organisation.logs.filter(({ empId, counts }) => empId === person && counts);

/**
 * A group's faces are a millisecond apart, and the service counts in seconds. Of two pictures within a second the first was
 * cancelled.
 */
const pictureAt = ({ pictures }: Holder, at: number) => pictures.filter((picture) => Math.abs(picture.at - at) < 1000).at(-1);

/** Whether the service has a shift that ran when a picture was taken. Pictures tell their order also when the clock was set. */
function hadShift(holder: Holder, picture: Picture) {
  const { pictures } = holder;
  // A time that belongs to a picture is compared by the picture's place in the list, which a
  // changed clock can't disturb. Any other time, such as a start from another phone, has only the
  // clock to go by.
  const isBefore = (time: number) => {
    const other = pictureAt(holder, time);
    return other ? pictures.indexOf(other) < pictures.indexOf(picture) : time < picture.at;
  };
  return shiftsOf(holder, picture.person).some(
    ({ start, end }) => isBefore(start) && !(end && isBefore(end)) && picture.at - start < longestShift,
  );
}

async function endTroubles(holder: Holder) {
  const { phone } = holder;
  // Read before the next line sets the error back to 0. The app is then sent to the background and
  // back, so that it can notice the new time.
  const isClockWrong = phone.clockError !== 0;
  Object.assign(phone, { networkTakes: 100, positionTakes: 300, hasPosition: true, clockError: 0, full: undefined });
  if (isClockWrong) await holder.sleep(0); // it's put right in the phone's settings
  phone.control.clearFaults();
  phone.control.refuseMarkings({ type: 'FACE_NOT_FOUND', times: 0 });
  holder.switchNetwork(true);
  await holder.wait(90_000);
}

async function signInAnew(holder: Holder, person: string) {
  // From the gentlest way to the most thorough: the next is tried only if signing in failed after
  // the last. What each returns doesn't matter, as signIn itself tells whether the sign-in page
  // was there.
  for (const prepare of [() => holder.closeCamera(), () => holder.restartApp(), () => holder.signOut()]) {
    await prepare();
    await holder.wait(8000);
    if (await holder.signIn(person)) return true;
  }
  return false;
}

/**
 * Gives "8:35 AM" with a plain space, since some Node versions put a narrow no-break space there.
 * The pattern for the page's text drops a leading zero, so "08:35 AM" compares equal.
 */
const formatTime = (time: number) => new Date(time).toLocaleTimeString('en-US', { hour: 'numeric', minute: '2-digit' }).replace(/\s/, ' ');

/** What the app offers to a person, against what the service has. */
async function* checkPages(holder: Holder): AsyncGenerator<[kind: string, detail: string]> {
  const offersEnd = () => holder.offers(/^End Shift$/);
  const offersStart = () => holder.offers(/^(Verify face|Start Shift)$/);
  const findRunning = () => shiftsOf(holder, holder.signedIn).find(({ start, end }) => !end && Date.now() - start < longestShift);
  const isRunning = () => findRunning() !== undefined;
  const words = () => `${holder.signedIn}: ${holder.texts().join(' | ')}`;
  if (offersStart() && isRunning()) yield ['the page in front offers a start, though a shift runs', words()];
  if (offersEnd() && !isRunning()) yield ['the page in front offers an end, though no shift runs', words()];
  // One that waits to be sent may stand there too: it says so.
  const shownStart = /Your shift has started .*Login \|[ |]*0?(\d+:\d+ [AP]M)/.exec(words())?.[1];
  const running = findRunning();
  if (shownStart && running && shownStart !== formatTime(running.start)) yield ['the page in front shows another shift than the one that runs', words()];
  for (const person of new Set(holder.pictures.map((picture) => picture.person))) {
    if (!(await signInAnew(holder, person))) yield ['nobody can sign in', words()];
    await holder.wait(30_000);
    await holder.restartApp();
    await holder.wait(30_000);
    await holder.goHome();
    holder.press(/^Attendance$/);
    await holder.wait(15_000);
    // Neither button may show while the app makes a person wait between two markings, so the
    // longest such wait is allowed to pass. If both or neither are offered after it, that is a
    // breach.
    if (!offersStart() && !offersEnd()) await holder.wait(longestWait * 1000);
    if (offersStart() === offersEnd()) yield ['attendance never opens', words()];
    else if (offersEnd() !== isRunning()) yield [`after a new start the app offers ${offersEnd() ? 'an end' : 'a start'}, against the service`, words()];
  }
}

/** Each picture is booked once, as what it was meant, or its owner can read why not. */
function* checkPictures(holder: Holder): Generator<[kind: string, detail: string]> {
  const { phone, pictures } = holder;
  const markings = phone.control.received().markings.map((marking) => ({ ...marking, at: parse(marking.timestamp) }));
  const [refused, waiting] = ['user_attendance_logs_rejected', 'user_attendance_log'].map((table) => rowsOf(holder, table));
  const pictureOf = (at: number) => pictureAt(holder, at);
  const nameOf = ({ person, meaning, at }: Picture) => `${person} ${meaning} ${new Date(at).toLocaleString('en-GB')}`;

  /** The end of a refused start is refused with it, whatever ran then by a clock that was set. */
  const isRefused = (start: number) => refused!.some(({ session_id }) => Math.floor(Number(session_id) / 1000) * 1000 === start);

  for (const picture of pictures) {
    const { person, meaning, site, faces } = picture;
    const detail = nameOf(picture);
    const sent = markings.filter((marking) => pictureOf(marking.at) === picture);
    const accepted = sent.filter(({ reply }) => reply.status === 'success');
    const listed = refused!.filter(({ session_id }) => pictureOf(Number(session_id)) === picture);
    if (sent.some(({ sentBy }) => sentBy !== person)) yield ["sent as another's", detail];
    if (sent.some(({ supervisor }) => supervisor !== (meaning === 'others'))) yield ['for others taken for oneself, or the opposite', detail];
    if (sent.some(({ siteId }) => siteId !== siteIds[site])) yield ['booked at another site', detail];
    if (accepted.some(({ reply }) => reply.type !== (types[meaning] ?? reply.type))) yield [`${meaning} booked as the opposite`, detail];
    if (accepted.length > faces) yield ['booked twice', detail];
    if (listed.some(({ emp_id }) => emp_id !== person)) yield ['another reads of the refusal', detail];
    if (listed.some(({ site_shift }) => !site_shift.split(':')[2])) yield ['refused without a reason', detail];
    // A refused row whose request was never tried was turned down by the phone alone. That is
    // right for an end without a shift or a start during one; the end of a refused start is
    // exempt.
    const unsent = listed.find(({ req_uuid, login_time }) => !phone.tries.has(req_uuid) && !isRefused(parse(login_time)));
    if (unsent && (meaning === 'end') === hadShift(holder, picture)) yield [`${meaning} refused unsent, though it was right`, `${detail}: ${unsent.site_shift}`];

    const told = !picture.isToldOf ? 0 : sent.length ? Math.max(1, sent.length - accepted.length) : faces;
    // The list and the screen can tell of the same refusal, so the larger number counts, not the
    // sum. For a group of two with one accepted and one both listed and told, 1 + max(1, 1) = 2
    // accounts for both faces; a sum would give 3 and a false breach.
    const known = accepted.length + Math.max(listed.length, told);
    if (known > faces) yield ['booked and refused', detail];
    if (known >= faces) continue;
    if (waiting!.some(({ session_id }) => pictureOf(Number(session_id)) === picture)) yield ['never sent', detail];
    else if (!picture.isGivenUp) yield [sent.length ? 'refused without a word' : `${meaning} lost`, detail];
  }
  for (const { at, timestamp, reply } of markings) if (!pictureOf(at)) yield ['booked at a time without a picture', `${timestamp} ${reply.type}`];
}

/** Those of others go in their order, but for one that the service fails to take again and again. */
function* checkOrder({ phone, pictures }: Holder): Generator<[kind: string, detail: string]> {
  const patience = 3;
  const others = phone.control.received().markings.filter(({ supervisor }) => supervisor);
  const orderOf = ({ timestamp }: { timestamp: string }) => pictures.findIndex(({ at }) => Math.abs(at - parse(timestamp)) < 1000);
  for (const [index, marking] of others.entries()) {
    // If the second picture's marking arrives before the first's, the first's is late. It is let
    // off after more than three tries.
    const isLate = others.slice(0, index).some((earlier) => orderOf(earlier) > orderOf(marking));
    if (isLate && phone.tries.get(marking.reqUuid)! <= patience) yield ['a later marking of others went first', marking.timestamp];
  }
}

/** Checked once all troubles are over and everybody has signed in again. */
export async function findBreaches(holder: Holder): Promise<Breach[]> {
  await endTroubles(holder);
  const found: [string, string][] = [];
  // The generator works the phone as it goes, so it must run to its end before the pictures are
  // checked.
  for await (const breach of checkPages(holder)) found.push(breach);
  found.push(...checkPictures(holder), ...checkOrder(holder));
  for (const text of holder.longWaits) found.push(['a wait longer than it is', text]);
  for (const problem of holder.phone.problems) found.push(['a crash', problem.slice(0, 600)]);
  return found.map(([kind, detail]) => ({ kind, detail }));
}
