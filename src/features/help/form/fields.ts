/*
 * Holds the rules of the question form: the values it keeps, the texts and patterns of its typed
 * fields, and which values must be filled before sending. What is needed depends on the picked
 * issue and on whether there are sites to pick from.
 */
import type { TranslationKey } from '@/languages';
import { mailAddress, mobileNumber } from '@/ui/kit/fields/patterns';

export type QueryValues = {
  mobileNumber: string;
  email: string;
  module: string;
  subCategory: string;
  site: string;
  company: string;
  description: string;
};

export type TypedKey = 'mobileNumber' | 'email' | 'company' | 'description';

interface TypedField {
  label: TranslationKey;
  placeholder: TranslationKey;
  errorMessage: TranslationKey;
  /** The whole text has to match. */
  regex: RegExp;
  maxLength?: number;
}

/**
 * A company needs at least 2 characters on one line; a description needs 10 or more and may have
 * line breaks.
 */
export const typedFields: Record<TypedKey, TypedField> = {
  mobileNumber: {
    label: 'fendra_app.helpAndSupport.mobile_number',
    placeholder: 'fendra_app.helpAndSupport.mobile_number_placeholder',
    errorMessage: 'fendra_app.helpAndSupport.mobile_number_error',
    regex: mobileNumber,
    maxLength: 10,
  },
  email: {
    label: 'fendra_app.helpAndSupport.personal_email',
    placeholder: 'fendra_app.helpAndSupport.personal_email_placeholder',
    errorMessage: 'fendra_app.helpAndSupport.personal_email_error',
    regex: mailAddress,
  },
  company: {
    label: 'fendra_app.helpAndSupport.company',
    placeholder: 'fendra_app.helpAndSupport.company_placeholder',
    errorMessage: 'fendra_app.helpAndSupport.company_error',
    regex: /^.{2,}$/,
  },
  description: {
    label: 'fendra_app.helpAndSupport.issue_description',
    placeholder: 'fendra_app.helpAndSupport.issue_description_placeholder',
    errorMessage: 'fendra_app.helpAndSupport.issue_description_error',
    regex: /^(.|\n){10,}$/,
    maxLength: 250,
  },
};

/**
 * Ignores case, so "Attendance" and "attendance" both count.
 */
export const isAttendance = (module: string) => module.toLowerCase() === 'attendance';

/** The description is needed only for "Other", which doesn't say what the matter is. */
export const isRequired = (key: TypedKey, { subCategory }: QueryValues) => key !== 'description' || subCategory === 'Other';

/** Whether every needed field is filled. The fields check by themselves whether their texts are valid. */
export function isComplete(values: QueryValues, hasSites: boolean): boolean {
  // With the issue "Other" and sites to pick from, all seven values are needed; with another issue
  // and no sites, the description and the site drop out and five remain.
  const typed = (Object.keys(typedFields) as TypedKey[]).filter((key) => isRequired(key, values));
  const needed: (keyof QueryValues)[] = ['module', 'subCategory', ...typed];
  // Without sites the form shows no site picker, so asking for one would block sending for good.
  if (hasSites) needed.push('site');
  // Only an empty text counts as missing; a single space passes here.
  return needed.every((key) => values[key] !== '');
}
