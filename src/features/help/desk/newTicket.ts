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

const getSubject = (company: string, question?: Question) =>
  (isProduction ? '' : `[TEST:${config.ENV}]`) +
  (question ? `${question.module}:${question.issue.name} Query: ${company}` : callRequest);

const valueOf = (field: keyof typeof CUSTOM_FIELDS_OBJ, value: string) => ({ id: CUSTOM_FIELDS_OBJ[field].id, value });

/** What the help desk gets; it keeps this order. */
export function getZendeskData(asker: Asker, question?: Question) {
  const { name, email, company, phoneNumber, employeeCode, orgId } = asker;
  const profile = addressOf(config.PLATFORM_BASE_URL)`/customer-mgmt/org/${orgId}/employee/${employeeCode}/profile`;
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
      custom_fields: [
        valueOf('PHONE_NUMBER', phoneNumber),
        valueOf('EMAIL', email),
        valueOf('COMPANY', company),
        valueOf('EMPLOYEE_CODE', employeeCode),
        valueOf('USER_PROFILE_LINK', profile),
        valueOf('SITE_NAME', question?.siteName ?? ''),
        ...(question ? [valueOf('ISSUE_TYPE', question.issue.tag)] : []),
      ],
      via: { channel: 'email' },
    },
  };
}

export type NewTicket = ReturnType<typeof getZendeskData>;
