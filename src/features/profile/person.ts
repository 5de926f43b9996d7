/*
 * Turns fields of the person's record into texts or translation keys for the profile, without
 * reading the store. Missing values are expected, and each helper has its own answer to them.
 */
import type { Translate, TranslationKey } from '@/languages';
import type { UserData } from '@/store/types';

type Person = Partial<UserData>;

export function addressLineOf({ addresses }: Person): string {
  // The dash stands in for an undefined first line, not for null or an empty text, which leave
  // that place blank.
  const { addressLine1 = '-', addressLine2, city, state, country, pincode } = addresses?.[0] ?? {};
  return [addressLine1, addressLine2, city, state, country, pincode].map((part) => part ?? '').join(' ');
}

const genderKeys: Partial<Record<string, TranslationKey>> = {
  MALE: 'fendra_app.profile.male',
  FEMALE: 'fendra_app.profile.female',
};

/** An unknown gender shows as the record names it. */
export function genderTextOf({ gender }: Person, translate: Translate): string | undefined {
  const key = genderKeys[gender ?? ''];
  return key ? translate(key) : gender;
}

const classEmployeeOptions: ReadonlyMap<string | undefined, TranslationKey> = new Map([
  ['UNSKILLED', 'fendra_app.profile.unskilled'],
  ['SEMISKILLED', 'fendra_app.profile.semi_skilled'],
  ['HIGHLY_SKILLED', 'fendra_app.profile.highly_skilled'],
]);

/**
 * Skilled is the answer for whatever the map doesn't list, a missing class included.
 */
export const workClassKeyOf = (workClass?: string) => classEmployeeOptions.get(workClass) ?? 'fendra_app.profile.skilled';

/** First and last letter of the name's first word. */
export function getFirstLetterAndLastLetterOfOrgName(orgName: string): string {
  // Array.from splits by code point, so a character made of a surrogate pair stays whole. "X Ltd"
  // gives "XX", and an empty first word gives an empty text, as join turns undefined into nothing.
  const letters = Array.from(orgName.split(' ')[0] ?? '');
  return [letters[0], letters.at(-1)].join('').toUpperCase();
}
