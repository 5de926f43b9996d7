/*
 * Keeps the whole course of an optional holiday request: an employee applies or cancels, and the
 * manager lists and decides. All handlers work on the shared organisation.holidayRequests. A
 * request starts as PENDING, and cancelling and deciding both need it to be still so. Cancelling
 * removes it from the list, while a decision is written into the record and stays there.
 */
import type { HolidayApprovalRecord } from '../../../src/features/holidays/approvals/types';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { employeeOf, type Organisation } from '../../organisation';
import { dateRecord, dayOf, type Day } from '../../organisation/days';
import { holidayDay, holidayOf, holidaysLeft, isLocked, type HolidayRequest } from '../../organisation/holidays';
import { siteNameOf } from '../../organisation/leaves';
import { applicantOf, isOfOwnPeople } from './applicants';

const done = { status: 'success' };
/**
 * Gives the text form in which dates leave this module, taken out of the record that dateRecord
 * builds.
 */
const timeText = (time: number) => dateRecord(time).$date;

const apply: Answer = (call, { organisation, clock }, me) => {
  // Unlike leaves, holidays can't be applied for on behalf of somebody else.
  if (call.params.empId !== me.uuid) throw new Refusal(403, 'Only your own holidays can be applied for');
  const { holidayId = '', holidayDate = '', reason } = call.json<Partial<Record<'holidayId' | 'holidayDate' | 'reason', string>>>();
  const holiday = holidayOf(holidayId);
  // An unknown id gives no holiday and fails here as well, so the code below can rely on having
  // one.
  if (holiday?.kind !== 'OPTIONAL') throw new Refusal(404, 'There is no such optional holiday');
  const { holidayRequests } = organisation;
  const now = clock.now();
  // An empty date falls back to today, as does a missing one. The resulting day is what gets
  // compared and stored, not the text that was sent.
  const date = holidayDay(holiday, holidayDate || dayOf(now));
  const isSame = (request: HolidayRequest) => request.empId === me.uuid && request.holidayId === holidayId && request.date === date;
  // A rejected request doesn't stand in the way of a new one for the same holiday and day.
  if (holidayRequests.some((request) => isSame(request) && request.status !== 'REJECTED')) {
    throw new Refusal(409, 'You have already applied for this holiday');
  }
  // Must come before the push, so that the new request isn't counted against itself.
  if (holidaysLeft(holidayRequests, me.uuid) < 1) throw new Refusal(400, 'You have no optional holidays left');
  // The length alone could repeat, since cancelling shortens the list: with three requests and one
  // cancelled, the next is number 3 again. The time at the end tells them apart.
  holidayRequests.push({
    uuid: `hreq-${me.uuid.slice(4)}-${holidayRequests.length + 1}-${now}`,
    empId: me.uuid,
    holidayId,
    date,
    status: 'PENDING',
    siteId: call.params.siteId,
    reason,
    createdOn: now,
  });
  return done;
};

/**
 * Finds the request by its day, as no id is sent. The path must name the caller. A request that is
 * decided, absent or somebody else's gives the same refusal.
 */
const cancel: Answer = ({ params, query }, { organisation }, me) => {
  const index = organisation.holidayRequests.findIndex(
    ({ empId, status, date }) => empId === me.uuid && params.empId === empId && status === 'PENDING' && date === query.get('date'),
  );
  if (index < 0) throw new Refusal(409, 'This request was decided already');
  organisation.holidayRequests.splice(index, 1);
  return done;
};

/**
 * Builds what the manager sees. The approval or rejection time appears just with the matching
 * status, and the remaining holidays are those of the applicant, not of the manager.
 */
function record(request: HolidayRequest, organisation: Organisation, now: number): HolidayApprovalRecord {
  // A record without a decision time falls back to its creation time, so the times below can be
  // formatted.
  const { uuid, empId, status, date, createdOn, decidedOn = createdOn, reason, rejectComment } = request;
  return {
    uuid,
    holidayName: holidayOf(request.holidayId)?.name,
    holidayDate: timeText(Date.parse(date)),
    createdOn,
    ...(status === 'APPROVED' && { approvedOn: timeText(decidedOn) }),
    ...(status === 'REJECTED' && { rejectedOn: timeText(decidedOn), rejectComment }),
    reason,
    isLocked: isLocked(request, now),
    remainingHolidays: holidaysLeft(organisation.holidayRequests, empId),
    empData: applicantOf(organisation, request),
  };
}

interface HolidayQuery {
  status?: HolidayRequest['status'];
  filterDate?: Day;
  siteIds?: string[];
  roleIds?: string[];
}

/** The requests of one's people: a page of them, their number, or what they can be filtered by. */
const approvals: Answer = (call, { organisation, clock }, me) => {
  // Without a status the waiting requests are meant. The date has to match exactly here, as a
  // holiday request is for a single day.
  const { status = 'PENDING', filterDate, siteIds, roleIds } = call.json<HolidayQuery>();
  const found = organisation.holidayRequests
    .filter((request) => request.status === status && (!filterDate || request.date === filterDate))
    .filter(isOfOwnPeople(organisation, me, { siteIds, roleIds }))
    .sort((one, other) => other.createdOn - one.createdOn);
  const { query } = call;
  if (query.get('isCount') === 'true') return { totalCount: found.length };
  if (query.get('isFilter') !== 'true') return call.page(found).map((request) => record(request, organisation, clock.now()));

  const optionOf = (request: HolidayRequest) => {
    const { defaultRole, defaultRoleName } = applicantOf(organisation, request);
    // All three shapes are built for the request and filterType picks one of them.
    const options: Record<string, object> = {
      SITE: { siteId: request.siteId, siteName: siteNameOf(request) },
      ROLE: { defaultRole, defaultRoleName },
      DATE: { holidayDate: timeText(Date.parse(request.date)), holidayName: holidayOf(request.holidayId)?.name },
    };
    return options[query.get('filterType') ?? ''];
  };
  const options = found.map(optionOf);
  // Options with the same content give the same text and become one: five requests from two sites
  // leave two options. They keep the order in which they were first found.
  return [...new Map(options.map((option) => [JSON.stringify(option), option])).values()];
};

interface Decided {
  holidayAppliedIds?: string[];
  status?: 'APPROVED' | 'REJECTED';
  reason?: string;
}

const decide: Answer = (call, { organisation, clock }, me) => {
  // Takes the first id of the list; further ones are ignored.
  const { holidayAppliedIds: [uuid] = [], status, reason } = call.json<Decided>();
  const request = organisation.holidayRequests.find((each) => each.uuid === uuid);
  // A request of somebody else's people gets the same answer as an unknown id.
  if (!request || employeeOf(organisation, request.empId).reportsTo !== me.uuid) throw new Refusal(404, 'There is no such application');
  if (request.status !== 'PENDING') throw new Refusal(409, 'This request was decided already');
  // The lock stops approvals alone, so a request whose time has passed can still be rejected.
  if (status === 'APPROVED' && isLocked(request, clock.now())) throw new Refusal(409, 'Exceeds date for approval');
  // Changes the stored record itself, so the lists show the decision from the next call on. A
  // reason sent with an approval is dropped.
  Object.assign(request, { status, decidedOn: clock.now(), rejectComment: status === 'REJECTED' ? reason : undefined });
  return done;
};

export const holidayRoutes: Record<string, Answer> = {
  'POST /org/{orgId}/emp/{empId}/site/{siteId}/apply-optional-holiday': apply,
  'DELETE /org/{orgId}/emp/{empId}/site/{siteId}/cancel-holiday': cancel,
  'POST /org/{orgId}/holiday/approvals': approvals,
  'POST /org/{orgId}/holiday/approve-reject': decide,
};
