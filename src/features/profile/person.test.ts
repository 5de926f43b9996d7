/*
 * Pins down the exact texts that the profile's helpers make of full, partial and empty records,
 * blanks included.
 */
import { setLocaleString } from '@/languages';
import { fullNameOf } from '@/services/formatters/fullNameOf';
import { addressLineOf, genderTextOf, getFirstLetterAndLastLetterOfOrgName, workClassKeyOf } from './person';

// Just the first word counts, and a single letter serves as both first and last. A leading space
// makes the first word empty, hence no initials.
test.each([
  ['Acme Corp', 'AE'],
  ['acme', 'AE'],
  ['X Ltd', 'XX'],
  [' Acme', ''],
  ['', ''],
])('the initials of "%s" are "%s"', (name, initials) => expect(getFirstLetterAndLastLetterOfOrgName(name)).toBe(initials));

const address = { uuid: 'a', addressLine1: '4 Lake Road', city: 'Bengaluru', state: null, pincode: '560001' };

// Six places are joined by five spaces, and an empty place keeps its space: without an address
// that makes a dash and five spaces.
test.each([
  [{}, '-     '],
  [{ addresses: null as never }, '-     '],
  [{ addresses: [address] }, '4 Lake Road  Bengaluru   560001'],
  [{ addresses: [{ ...address, addressLine1: '' }] }, '  Bengaluru   560001'],
])('%j has the address "%s"', (person, line) => expect(addressLineOf(person)).toBe(line));

test('what a record leaves out has a place or a word of its own', () => {
  expect(fullNameOf({ firstName: 'Asha', lastName: 'Rao' })).toBe('Asha  Rao');
  const genders = [undefined, 'MALE', 'FEMALE', 'Transgender'];
  expect(genders.map((gender) => genderTextOf({ gender }, setLocaleString))).toEqual([undefined, 'Male', 'Female', 'Transgender']);
  // An unknown class gets the same word as a missing one. The index that map also passes is
  // ignored, as workClassKeyOf takes one argument.
  expect(['SEMISKILLED', undefined, 'NEW'].map(workClassKeyOf)).toEqual([
    'fendra_app.profile.semi_skilled',
    'fendra_app.profile.skilled',
    'fendra_app.profile.skilled',
  ]);
});
