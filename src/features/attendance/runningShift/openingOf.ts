import type { CaptureEvent } from '@/platform/camera';
import type { ChosenForCapture, RunningShift, StatusPageData, StatusScreenParams } from '../marking/types';
import { chosenFor, readRecord } from './pageRecords';

export type Opening =
  | { event: CaptureEvent; chosen: ChosenForCapture }
  | { running: StatusPageData; elapsed: number; chosen: ChosenForCapture };

const used = new Set<string>();

/** Whether the key comes for the first time. */
const isNew = (key: string) => !used.has(key) && !!used.add(key);

const keyOf = ({ selectedSiteId, selectedShiftId, timerCount }: RunningShift) =>
  [selectedSiteId, selectedShiftId, timerCount].join('*');

/**
 * What the page opens with. Parameters count once: a browser's forward key brings them back, and a capture sent a
 * second time would end the shift that it started.
 */
export function openingOf(params: Partial<StatusScreenParams> | undefined): Opening | undefined {
  const { attendanceData, otherData } = (params ?? {}) as Partial<StatusScreenParams>;
  if (!otherData) return undefined;
  if ('timerCount' in otherData) {
    const running = readRecord(otherData.statusPageData);
    const isUsable = running && isNew(keyOf(otherData));
    return isUsable ? { running, elapsed: otherData.timerCount, chosen: chosenFor(otherData) } : undefined;
  }
  return attendanceData && isNew(attendanceData) ? { event: JSON.parse(attendanceData), chosen: otherData } : undefined;
}
