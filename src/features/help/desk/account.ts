/*
 * Reads the help desk's ids from the platform's configuration, and picks the group and form by
 * environment.
 */
import { config } from '@/platform/config';

/** The help desk's own fields of a ticket. */
export const CUSTOM_FIELDS_OBJ = {
  PHONE_NUMBER: { name: 'Phone Number', id: Number(config.ZENDESK_FIELD_PHONE_NUMBER) },
  EMAIL: { name: 'Email', id: Number(config.ZENDESK_FIELD_EMAIL) },
  ISSUE_TYPE: { name: 'ZV-Business Issue Type', id: Number(config.ZENDESK_FIELD_ISSUE_TYPE) },
  SITE_NAME: { name: 'Site Name', id: Number(config.ZENDESK_FIELD_SITE_NAME) },
  COMPANY: { name: 'Company', id: Number(config.ZENDESK_FIELD_COMPANY) },
  EMPLOYEE_CODE: { name: 'Employee Code', id: Number(config.ZENDESK_FIELD_EMPLOYEE_CODE) },
  USER_PROFILE_LINK: { name: 'User Profile Link', id: Number(config.ZENDESK_FIELD_USER_PROFILE_LINK) },
} as const;

/**
 * Only the exact value "PROD" counts; with any other, tickets go to the test group and form.
 */
export const isProduction = config.ENV === 'PROD';

/**
 * The id stays as configured, a string such as "2002" in the tests.
 */
export const getSupportGroup = () =>
  isProduction
    ? { name: 'Lumivo Grievance', id: config.ZENDESK_GROUP_PROD }
    : { name: 'ZV Business Grievance', id: config.ZENDESK_GROUP_TEST };

/**
 * Unlike the group's id, this one is made a number.
 */
export const getZendeskFormId = () => Number(isProduction ? config.ZENDESK_FORM_PROD : config.ZENDESK_FORM_TEST);

/** The organisations whose people may raise tickets. */
export const GET_TICKETING_ORG: readonly string[] = config.ZENDESK_TICKETING_ORGS.split(/[\s,]+/).filter(Boolean);
