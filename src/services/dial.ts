import { config } from '@/platform/config';
import { plainDigits } from './formatters/plainDigits';
import { openOutside } from './openOutside';

/** A stored mobile number without the country's code, which some carry already. */
export const localNumber = (contact: string) => (contact.split(config.PHONE_NUMBER_CODE).at(1) ?? contact).trim();

const beforeNumber = new RegExp(`^(0*${config.PHONE_NUMBER_CODE.replace(/\D/g, '')}|0+)`);

/** The digits of a number as it was typed or pasted, cut to the length after the country's code has been taken off. */
export function typedNumber(typed: string, length: number): string {
  const digits = plainDigits(typed).replace(/\D/g, '');
  const hasCode = digits.length > length || typed.trimStart().startsWith('+');
  return (hasCode ? digits.replace(beforeNumber, '') : digits).slice(0, length);
}

/** Opens the phone's dialler with the number. */
export const dial = (contact: string) => void openOutside(`tel:${config.PHONE_NUMBER_CODE}${localNumber(contact)}`);
