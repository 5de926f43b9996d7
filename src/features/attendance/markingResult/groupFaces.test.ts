/*
 * Checks how groupFaces sorts faces into cards, and when isAllDone calls a capture finished. Each
 * case gives the faces, the expected number per card and the expected verdict.
 */
import type { MarkingImage } from '@/store/types';
import { groupFaces, isAllDone } from './groupFaces';

/**
 * A settled face without error unless a case says otherwise; the cast allows for fields left out.
 */
const face = (img: string, more: Partial<MarkingImage> = {}) => ({ img, loading: false, isStored: false, error: false, ...more }) as MarkingImage;
const marked = face('marked', { status: 'LOG_IN' });
const stored = face('stored', { isStored: true, error: 'No answer' });
const unknown = face('unknown', { status: 'FACE_NOT_FOUND', error: 'No match' });
const refused = face('refused', { error: 'Closed' });
const onItsWay = face('onItsWay', { loading: true });

test.each([
  [[marked, unknown, marked], { LOG_IN: 2, FACE_NOT_FOUND: 1 }, false],
  [[marked, marked], { LOG_IN: 2 }, true],
  [[stored, marked], { STORED: 2 }, true],
  [[stored, unknown, refused], { STORED: 1, FACE_NOT_FOUND: 1, REFUSED: 1 }, false],
  [[marked, onItsWay], { LOG_IN: 1, SENDING: 1 }, false],
  [[face('new', { status: 'NEW_TYPE' as never, error: 'New rule' })], { REFUSED: 1 }, false],
  [[face('odd', { status: 'LOG_IN', error: 'Closed' })], { REFUSED: 1 }, false],
  [[], {}, false],
])('case %#', (images, expected, isDone) => {
  // Compares numbers by key, so the order of the cards isn't tested. In the third case the marked
  // face counts as STORED, because another one of the group is stored.
  const groups = [...groupFaces(images)].map(([key, faces]) => [key, faces.length]);
  expect(Object.fromEntries(groups)).toEqual(expected);
  expect(isAllDone(images)).toBe(isDone);
});
