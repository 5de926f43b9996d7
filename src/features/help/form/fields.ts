import { mailAddress, mobileNumber } from '@/ui/kit/fields/patterns';
import type { HelpText } from '../catalogue/tables';

export interface QueryValues extends Record<string, string> {
  mobileNumber: string;
  email: string;
  module: string;
  subCategory: string;
  site: string;
  company: string;
  description: string;
}

export type TypedKey = 'mobileNumber' | 'email' | 'company' | 'description';

interface TypedField {
  labelKey: HelpText;
  placeholderKey: HelpText;
  errorKey: HelpText;
  /** The whole text has to match. */
  regex: RegExp;
  maxLength?: number;
}

export const typedFields: Record<TypedKey, TypedField> = {
  mobileNumber: {
    labelKey: 'mobile_number',
    placeholderKey: 'mobile_number_placeholder',
    errorKey: 'mobile_number_error',
    regex: mobileNumber,
    maxLength: 10,
  },
  email: {
    labelKey: 'personal_email',
    placeholderKey: 'personal_email_placeholder',
    errorKey: 'personal_email_error',
    regex: mailAddress,
  },
  company: {
    labelKey: 'company',
    placeholderKey: 'company_placeholder',
    errorKey: 'company_error',
    regex: /^.{2,}$/,
  },
  description: {
    labelKey: 'issue_description',
    placeholderKey: 'issue_description_placeholder',
    errorKey: 'issue_description_error',
    regex: /^(.|\n){10,}$/,
    maxLength: 250,
  },
};

export const isAttendance = (module: string) => module.toLowerCase() === 'attendance';

/** The description is needed only for "Other", which doesn't say what the matter is. */
export const isRequired = (key: TypedKey, { subCategory }: QueryValues) => key !== 'description' || subCategory === 'Other';

/** Whether every needed field is filled. The fields check by themselves whether their texts are valid. */
export function isComplete(values: QueryValues, hasSites: boolean): boolean {
  const needed: (keyof QueryValues)[] = ['mobileNumber', 'email', 'module', 'subCategory', 'company'];
  if (isRequired('description', values)) needed.push('description');
  if (hasSites) needed.push('site');
  return needed.every((key) => values[key] !== '');
}
