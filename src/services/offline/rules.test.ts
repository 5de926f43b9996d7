import { filterEvent } from './cameraEvent';
import { toMilliseconds, toUtcText } from './captureTime';
import { joinSiteShift, readSiteShift, withRefusal } from './siteShift';
import { judgeMarking } from './verdict';

const refused = { status: 'error', message: 'No face', type: 'FACE_NOT_FOUND' };

test.each([
  [200, { status: 'success' }, 'accepted'],
  [200, refused, { message: 'No face', type: 'FACE_NOT_FOUND' }],
  [200, {}, 'noVerdict'],
  [200, '<html>', 'noVerdict'],
  [200, [], 'noVerdict'],
  [204, '', 'noVerdict'],
  [404, { errorMessage: 'No such site' }, { message: 'No such site', type: '' }],
  [498, {}, { message: '', type: '' }],
  [404, 'Blocked by the proxy', 'noVerdict'],
  [401, {}, 'noVerdict'],
  [408, {}, 'noVerdict'],
  [429, {}, 'noVerdict'],
  [499, refused, 'noVerdict'],
  [503, refused, 'noVerdict'],
  [undefined, undefined, 'noVerdict'],
])('status %s with %j is %j', (status, body, verdict) => {
  expect(judgeMarking({ status, body })).toEqual(verdict);
});

test('site, shift and reason are read back whole', () => {
  const refusal = { message: 'Wait until 10:30', type: 'WRONG:TYPE' };
  const stored = joinSiteShift('Block A: North', 'Day 09:00');
  expect(readSiteShift(withRefusal(stored, refusal))).toEqual({
    siteName: 'Block A: North',
    shiftName: 'Day 09:00',
    ...refusal,
  });
  const noReason = 'Something went wrong please try again!';
  expect(readSiteShift(withRefusal('', { message: ' ', type: '' }))).toEqual({
    siteName: '',
    shiftName: '',
    message: noReason,
    type: '',
  });
  const earlier = readSiteShift('Gate:Day:No face:FACE_NOT_FOUND');
  expect(earlier).toMatchObject({ message: 'No face', type: 'FACE_NOT_FOUND' });
  expect(readSiteShift('Gate:Day').message).toBe(noReason);
});

test('both stored forms of a capture time are one time', () => {
  for (const stored of ['1700000000000', '2023-11-14 22:13:20']) {
    expect([toMilliseconds(stored), toUtcText(stored)]).toEqual(['1700000000000', '2023-11-14 22:13:20']);
  }
  expect(toUtcText('unknown')).toBe('unknown');
});

test('a face that comes twice is kept once', () => {
  const event = { 'b*1': '/x/2_f1.jpg', fullFace: '/x/full.jpg', 'a*1': '/x/3_f1.jpg', 'c*1': '/x/f2.jpg' };
  expect(filterEvent(event)).toEqual({
    filteredEvent: { 'b*1': '/x/2_f1.jpg', 'c*1': '/x/f2.jpg' },
    fullFace: '/x/full.jpg',
  });
  expect(filterEvent({}).fullFace).toBe('');
});
