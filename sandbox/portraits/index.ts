import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { people } from '../organisation/people';
import { Refusal } from '../http/reply';

/** The drawn portrait of an employee as a JPEG. */
export function portraitOf(name: string): Buffer {
  // The many members of a big team share a few.
  const empId = name.replace(/^emp-x\d*(\d)$/, (_, digit) => `emp-m${1 + (digit % 8)}`);
  if (!(empId.replace('emp-', '') in people)) throw new Refusal(404, 'There is no such picture');
  return readFileSync(join(__dirname, `${empId}.jpg`));
}
