import { config } from '@/platform/config';
import { links } from '@/platform/links';

/** A stored mobile number without the country's code, which some carry already. */
export const localNumber = (contact: string) => (contact.split(config.PHONE_NUMBER_CODE).at(1) ?? contact).trim();

/** Opens the phone's dialler with the number. */
export const dial = (contact: string): void =>
  void links
    .open(`tel:${config.PHONE_NUMBER_CODE}${localNumber(contact)}`)
    .catch((error: Error) => console.warn('The dialler did not open', error.message));
