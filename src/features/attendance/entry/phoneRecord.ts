import { toUtcText } from '@/services/dates';
import { getAllDbData, liveMarkings, readSiteShift, type CaptureRow } from '@/services/offline';
import type { UtcText } from '@/store/types';
import { closeSession, isOpen, openSession, readLastEnd, readOpenSession } from '../marking/openSession';
import { getHoursMinsAMPM } from '../marking/shiftProgress';
import type { OpenSession, StatusPageData } from '../marking/types';

/** What the phone knows of the person's shift: the running one, or the end of the last. */
export interface PhoneRecord {
  session?: OpenSession;
  endedAt?: UtcText;
}

type WaitingCapture = Pick<CaptureRow, 'session_id' | 'site_id' | 'shift_id' | 'site_shift' | 'image_path'>;

const timeOf = ({ session_id }: WaitingCapture) => toUtcText(Number(session_id));
const lastChange = ({ session, endedAt }: PhoneRecord) => session?.loginTime ?? endedAt ?? '';

function pageOf(capture: WaitingCapture): StatusPageData {
  const { siteName, shiftName } = readSiteShift(capture.site_shift);
  return {
    empName: '',
    siteText: siteName,
    roleText: '',
    shiftText: shiftName,
    loginTimeText: getHoursMinsAMPM(timeOf(capture)),
    pValue: 0,
    imageData: `file://${capture.image_path}`,
    errorMessage: '',
    siteID: capture.site_id,
    shiftID: capture.shift_id,
    site_shift: capture.site_shift,
  };
}

const sessionOf = (capture: WaitingCapture): OpenSession => ({
  loginTime: timeOf(capture),
  siteId: capture.site_id,
  shiftId: capture.shift_id,
  page: pageOf(capture),
});

/**
 * Adds what the waiting captures tell, oldest first. The phone hasn't noted one when the app ended while it was being
 * sent: it opened a shift, or closed the one that ran.
 */
export function replay(noted: PhoneRecord, waiting: readonly WaitingCapture[]): PhoneRecord {
  const record = waiting.reduce((now, capture) => {
    const time = timeOf(capture);
    const { session } = now;
    if (session && !session.page && session.loginTime === time) return { session: { ...session, page: pageOf(capture) } };
    if (time <= lastChange(now)) return now;
    const isEnd = session && isOpen(session.loginTime, Number(capture.session_id));
    return isEnd ? { endedAt: time } : { session: sessionOf(capture) };
  }, noted);
  return record.session && !isOpen(record.session.loginTime) ? noted : record;
}

const readRows = () =>
  getAllDbData().catch((error: Error) => {
    console.warn('The waiting captures could not be read', error.message);
    return [];
  });

/** Brings the phone's record up to date. It is unheard while the capture behind it still waits to be sent. */
export async function readPhoneRecord(): Promise<{ record: PhoneRecord; isUnheard: boolean }> {
  const [session, endedAt, rows] = await Promise.all([readOpenSession(), readLastEnd(), readRows()]);
  const waiting = rows.filter((row) => row.supervisor === '0' && !liveMarkings.has(row.req_uuid));
  const noted: PhoneRecord = session ? { session } : { endedAt };
  const record = replay(noted, waiting);
  if (record !== noted) {
    if (record.session) await openSession(record.session);
    else if (record.endedAt) await closeSession(record.endedAt);
  }
  return { record, isUnheard: waiting.some((capture) => timeOf(capture) === lastChange(record)) };
}
