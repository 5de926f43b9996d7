/*
 * Checks the time and the refusal text of a capture against fixed English results.
 */
import { setKeyTranslate } from '@/languages';
import { joinSiteShift } from '@/services/offline/siteShift';
import { captureTime, refusalReason } from './captureTexts';

jest.mock('@/services/offline', () => jest.requireActual('@/services/offline/siteShift')); // needs no phone

test('shows the time at the place of work, wherever the phone is set to', () => {
  // Months count from 0, so 10 is November. 22:13 UTC plus 330 minutes is 03:43 on the next day.
  expect(captureTime(String(Date.UTC(2023, 10, 14, 22, 13, 20)))).toBe('Nov 15, 03:43 AM');
});

/**
 * Colons in the site name and the message check that joining and reading keep the parts apart.
 */
const joined = (message: string, type: string) => joinSiteShift('Gate: North', 'Day', { message, type });

test.each([
  ['Gate:Day', 'Something went wrong please try again!'],
  [joined('Closed: come back at 09:00', ''), 'Closed: come back at 09:00'],
  [joined('No match', 'FACE_NOT_FOUND'), "The photo didn't match with any profile"],
  [joined('Your shift ended at 18:00', 'WRONG_SHIFT_TIME'), 'Your shift ended at 18:00'],
  [joined('New rule', 'NEVER_HEARD_OF'), 'New rule'],
])('%s was refused because: %s', (siteShift, reason) => {
  expect(refusalReason(siteShift, setKeyTranslate)).toBe(reason);
});
