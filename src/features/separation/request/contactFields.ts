/*
 * Defines the contact inputs and the patterns that they are checked against. The two are linked by
 * name, and the types demand a pattern for each key of ExitContacts.
 */
import { config } from '@/platform/config';
import { hostsIn } from '@/platform/config/hosts';
import { mailAddressOutside, mobileNumber } from '@/ui/kit/fields/patterns';
import type { ExitContacts } from '../types';

/**
 * An address needs at least six characters, with line breaks counted: "12 Elm" just passes and
 * "Home" doesn't. The mail pattern is built from the configured corporate domains.
 */
export const patterns: Record<keyof ExitContacts, RegExp> = {
  phone: mobileNumber,
  emailID: mailAddressOutside(hostsIn(config.CORPORATE_MAIL_DOMAINS)),
  address: /^(.|\n){6,}$/,
};

/** How somebody can be reached after the exit. */
export const contactFields = [
  {
    name: 'phone',
    formKey: 'mobileNumber',
    label: 'Contact Number',
    placeholder: 'Enter your 10 digit Mobile Number',
    errorMessage: 'Please enter a valid phone number',
    maxLength: 10,
  },
  {
    name: 'emailID',
    formKey: 'email',
    label: 'Personal email ID',
    placeholder: 'Enter your Email id',
    errorMessage: 'Please mention a vaid email so that we can reach out to you.',
  },
  {
    name: 'address',
    formKey: 'address',
    label: 'Contact address',
    placeholder: 'Enter your address',
    errorMessage: 'Please enter a valid address',
    multiline: true,
    maxLength: null,
  },
] as const satisfies readonly { name: keyof ExitContacts; [property: string]: unknown }[];
