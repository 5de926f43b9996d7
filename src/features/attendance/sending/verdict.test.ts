/*
 * Pins down which answers settle a capture and which leave it waiting: the status and the shape of
 * the body decide together, so a 404 with an object refuses while a 404 with plain text gives no
 * verdict.
 */
import { judgeMarking } from './verdict';

/**
 * Refuses under 200, yet gives no verdict under 499 or 503, where the status outweighs the body.
 */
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
