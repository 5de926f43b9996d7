/*
 * Checks the pure rules for site and shift texts, capture times and camera events, without a
 * database.
 */
import { filterEvent } from './cameraEvent';
import { toMilliseconds, utcTextOf } from './captureTime';
import { joinSiteShift, readSiteShift, withRefusal } from './siteShift';

test('site, shift and reason are read back whole', () => {
  // Colons also separate the parts of the older stored form, so names and reasons containing them
  // must not be split.
  const refusal = { message: 'Wait until 10:30', type: 'WRONG:TYPE' };
  const stored = joinSiteShift('Block A: North', 'Day 09:00');
  expect(readSiteShift(withRefusal(stored, refusal))).toEqual({
    siteName: 'Block A: North',
    shiftName: 'Day 09:00',
    ...refusal,
  });
  // Stands in when the message is blank or there is none.
  const noReason = 'Something went wrong please try again!';
  expect(readSiteShift(withRefusal('', { message: ' ', type: '' }))).toEqual({
    siteName: '',
    shiftName: '',
    message: noReason,
    type: '',
  });
  // The older form, joined with plain colons, must stay readable.
  const earlier = readSiteShift('Gate:Day:No face:FACE_NOT_FOUND');
  expect(earlier).toMatchObject({ message: 'No face', type: 'FACE_NOT_FOUND' });
  expect(readSiteShift('Gate:Day').message).toBe(noReason);
});

test('both stored forms of a capture time are one time', () => {
  for (const stored of ['1700000000000', '2023-11-14 22:13:20']) {
    expect([toMilliseconds(stored), utcTextOf(stored)]).toEqual(['1700000000000', '2023-11-14 22:13:20']);
  }
  // Text that is no time comes back unchanged instead of throwing.
  expect(utcTextOf('unknown')).toBe('unknown');
});

test('a face that comes twice is kept once', () => {
  // 2_f1.jpg and 3_f1.jpg both end in f1.jpg, so only the first stays.
  const event = { 'b*1': '/x/2_f1.jpg', fullFace: '/x/full.jpg', 'a*1': '/x/3_f1.jpg', 'c*1': '/x/f2.jpg' };
  expect(filterEvent(event)).toEqual({
    filteredEvent: { 'b*1': '/x/2_f1.jpg', 'c*1': '/x/f2.jpg' },
    fullFace: '/x/full.jpg',
  });
  expect(filterEvent({}).fullFace).toBe('');
});
