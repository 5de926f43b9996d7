/*
 * Builds the body of a new help desk ticket from who asks and, where there is one, the question.
 * With a question, its issue sets the subject, the first tag and the comment; without one, the
 * fixed call request texts and tag stand in. The person's details go both into the requester and
 * into the custom fields, whose ids come from the account settings.
 */
import { config } from '@/platform/config';
import { addressOf } from '@/services/requests';
import { CUSTOM_FIELDS_OBJ, getSupportGroup, getZendeskFormId, isProduction } from './account';
import { CALL_REQUEST_TYPES, type IssueType } from './issueTypes';

export interface Asker {
  name: string;
  email: string;
  company: string;
  phoneNumber: string;
  employeeCode: string;
  orgId: string;
}

/** A question about an issue; without one it's a request for a call. */
interface Question {
  module: string;
  issue: IssueType;
  description: string;
  /** Where it happened; "" elsewhere. */
  siteName: string;
}

const common = 'emp_app_H&S';
const callRequest = 'Callback requested by user';

/**
 * Outside production the environment goes in front: with ENV "qa", module "Leaves", issue "Other"
 * and company "Acme" it gives "[TEST:qa]Leaves:Other Query: Acme".
 */
const getSubject = (company: string, question?: Question) =>
  (isProduction ? '' : `[TEST:${config.ENV}]`) +
  (question ? `${question.module}:${question.issue.name} Query: ${company}` : callRequest);

type DeskField = keyof typeof CUSTOM_FIELDS_OBJ;

/** What the help desk gets; it keeps this order. */
export function getZendeskData(asker: Asker, question?: Question) {
  const { name, email, company, phoneNumber, employeeCode, orgId } = asker;
  const profile = addressOf(config.PLATFORM_BASE_URL)`/customer-mgmt/org/${orgId}/employee/${employeeCode}/profile`;
  const fields: Record<DeskField, string | undefined> = {
    PHONE_NUMBER: phoneNumber,
    EMAIL: email,
    COMPANY: company,
    EMPLOYEE_CODE: employeeCode,
    USER_PROFILE_LINK: profile,
    SITE_NAME: question?.siteName ?? '',
    ISSUE_TYPE: question?.issue.tag,
  };
  return {
    ticket: {
      status: 'open',
      priority: 'normal',
      group_id: getSupportGroup().id,
      tags: question ? [question.issue.tag, common, config.ENV] : [common, CALL_REQUEST_TYPES.CALL_REQUEST.tag, config.ENV],
      ticket_form_id: getZendeskFormId(),
      requester: { name, email },
      subject: getSubject(company, question),
      comment: { body: question?.description ?? callRequest },
      custom_fields: (Object.keys(fields) as DeskField[]).flatMap((field) => {
        // Undefined leaves the field out, as with ISSUE_TYPE on a call request. An empty text is
        // still sent, as with SITE_NAME there.
        const value = fields[field];
        return value === undefined ? [] : [{ id: CUSTOM_FIELDS_OBJ[field].id, value }];
      }),
      via: { channel: 'email' },
    },
  };
}

export type NewTicket = ReturnType<typeof getZendeskData>;
