/*
 * Turns the camera's event into a Capture, whose marking details come from the first face's key.
 */
import type { CaptureEvent } from '@/platform/camera';
import { filterEvent } from '@/services/offline';
import type { Capture } from './types';

/** What the camera's answer says; undefined when it holds no face. */
export function readCapture(event: CaptureEvent): Capture | undefined {
  const { filteredEvent, fullFace } = filterEvent(event);
  const [key] = Object.keys(filteredEvent);
  if (!key) return undefined;
  // The key's order is fixed: '1700*day*gate*true' gives time 1700, shift day, site gate and
  // supervisor true.
  const [capturedAt, shiftId = '', siteId = '', supervisor] = key.split('*');
  return {
    facePaths: Object.values(filteredEvent),
    fullFacePath: fullFace,
    capturedAt: Number(capturedAt),
    siteId,
    shiftId,
    supervisor: supervisor === 'true',
  };
}
