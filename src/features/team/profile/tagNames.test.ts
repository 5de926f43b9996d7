/*
 * Checks the placeholder, the joined names and the shortened form beyond two names.
 */
import { tagNames } from './tagNames';

it.each([
  [[], '-- --'],
  [['Guard'], 'Guard'],
  [['Guard', 'Cleaner'], 'Guard, Cleaner'],
  [['Guard', 'Cleaner', 'Driver', 'Cook'], 'Guard + 3'],
])('names %j as "%s"', (names, text) => expect(tagNames(names.map((name) => ({ name })))).toBe(text));
