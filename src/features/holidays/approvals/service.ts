/*
 * Asks the service for the requests and the filter lists, and sends the decisions. The reads go
 * through ask; a decision goes through change together with a proof that knows how to ask for the
 * decided requests. holidayRequests bundles the paging, the sending and the local result of a
 * decision for the shared approvals code.
 */
import {
  proofOfDecision,
  type RequestDecision,
  type RequestQuestion,
  type RequestService,
  type RequestStatus,
} from '@/features/approvals';
import { config } from '@/platform/config';
import { warn } from '@/platform/warn';
import { addressOf, readList, send } from '@/services/requests';
import { store } from '@/store';
import { selectOrgId } from '@/store/selectors';
import { readInstant } from '../holidayTexts';
import { change } from '../service';
import { toQuery, type FilterAnswers } from './filter';
import type { HolidayApprovalRecord, HolidayFilterData } from './types';

/**
 * A function and not a constant, so that the organisation is read from the store at each call.
 */
const holidayUrl = () => addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(store.getState())}/holiday`;

const ask = (query: string, body: object) =>
  send<unknown>({ method: 'POST', url: `${holidayUrl()}/approvals?isMobile=true&${query}`, body, hasClient: true });

export async function getOptionalLeavesList({ status, filter }: RequestQuestion<HolidayFilterData>, page: number) {
  // toQuery comes last and adds filterDate, siteIds and roleIds; with no filter these are empty.
  const body = { status, startDate: '', endDate: '', ...toQuery(filter) };
  const { data } = await ask(`isCount=false&pageSize=10&pageNumber=${page}`, body);
  return { rows: readList<HolidayApprovalRecord>(data, 'uuid'), sent: data as unknown[] };
}

const filterTypes = { sites: 'SITE', roles: 'ROLE', dates: 'DATE' } as const;

/** The lists to filter the requests by. One that can't be loaded is missing. */
export async function getListOfSiteRole(status: RequestStatus): Promise<FilterAnswers> {
  const body = { status, startDate: '', endDate: '', siteIds: [], roleIds: [] };
  const answers = Object.entries(filterTypes).map(async ([list, type]) => {
    try {
      // Caught for each list by itself: otherwise one failure would reject Promise.all and lose
      // the other two lists.
      return [list, readList((await ask(`isFilter=true&filterType=${type}`, body)).data)];
    } catch (error) {
      warn(`The holiday filters by ${type} could not be loaded`, error);
      return [list, undefined];
    }
  });
  return Object.fromEntries(await Promise.all(answers));
}

export function callApproveReject(request: HolidayApprovalRecord, decision: RequestDecision) {
  const { status, comment: reason } = decision;
  // Narrows the decided requests to the day of this holiday, so the proof has fewer of them to go
  // through.
  const ofItsDay = { selectedDateFilter: { id: readInstant(request.holidayDate)?.valueOf() ?? '', name: '', isSelected: true } };
  return change(
    {
      method: 'POST',
      url: `${holidayUrl()}/approve-reject?isMobile=true`,
      body: { holidayAppliedIds: [request.uuid], status, ...(reason && { reason }) },
      hasClient: true,
    },
    proofOfDecision(
      {
        askDecided: (outcome, page) => getOptionalLeavesList({ status: outcome, filter: ofItsDay }, page),
        commentOf: ({ rejectComment }) => rejectComment,
      },
      request,
      decision,
    ),
  );
}

export const holidayRequests: RequestService<HolidayApprovalRecord, HolidayFilterData> = {
  askPage: getOptionalLeavesList,
  send: callApproveReject,
  // Builds the decided request as a copy, with the time of this device; rejectComment is set here
  // only on a rejection.
  decided: (request, { status, comment }) => ({
    ...request,
    ...(status === 'APPROVED' ? { approvedOn: Date.now() } : { rejectedOn: Date.now(), rejectComment: comment }),
  }),
};
