import { config } from '@/platform/config';
import { openOutside } from './openOutside';

/** A stored mobile number without the country's code, which some carry already. */
export const localNumber = (contact: string) => (contact.split(config.PHONE_NUMBER_CODE).at(1) ?? contact).trim();

/** Opens the phone's dialler with the number. */
export const dial = (contact: string) => void openOutside(`tel:${config.PHONE_NUMBER_CODE}${localNumber(contact)}`);
