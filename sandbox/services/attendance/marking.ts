/*
 * Plays the service that phones send attendance markings to. A marking is checked, assigned to an
 * employee and judged; if nothing speaks against it, mark ends the running log or starts a new
 * one. The reply is then kept in received.markings, which serves two purposes: a repeated req_uuid
 * gets the same reply again, and the faces of one group picture are told apart by how many
 * markings came before. So the record has to be added after the employee is chosen, and for
 * refused markings as well.
 */
import type { MarkingReply } from '../../../src/store/types';
import { refusals, type RefusalType, type Switches } from '../../control/switches';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { isActive, type Organisation } from '../../organisation';
import { parseUtc } from '../../organisation/days';
import { longestShift, type Log } from '../../organisation/logs';
import { permissionsOf } from '../../organisation/rights';
import { clockTime, fullDay, halfDay, shiftOf, siteOf, type Shift } from '../../organisation/sites';
import type { Employee } from '../../organisation/types';
import type { World } from '../../world';
import { siteRoles } from './sites';

interface MarkingRequest {
  image: string;
  location: { longitude: number; latitude: number };
  shiftId?: string;
  siteId: string;
  timestamp: string;
  channel: string;
  isOffline: boolean;
  supervisor: boolean;
  version: string;
  roleSiteMapId?: string;
}

/** The phones wait two minutes between two markings; a little less is let through. */
const shortestPause = 115_000;

/**
 * The tests all run before the first fault is picked, so each has to cope with missing fields by
 * itself. With several faults the earliest in the list is reported.
 */
function checked(request: MarkingRequest): MarkingRequest {
  const faults: [isFaulty: boolean, message: string][] = [
    [!/^data:image\/jpeg;base64,.+/.test(request.image ?? ''), 'The picture of the face is missing'],
    [Number.isNaN(parseUtc(request.timestamp ?? '')), 'timestamp is not a time'],
    [typeof request.location?.latitude !== 'number' || typeof request.location.longitude !== 'number', 'The position is missing'],
    [request.channel !== 'FENDRA_APP', 'channel is wrong'],
  ];
  const fault = faults.find(([isFaulty]) => isFaulty);
  if (fault) throw new Refusal(400, fault[1], { errorCode: 400 });
  // The result isn't used; the call stands here so that whatever siteOf raises for this id comes
  // before anything is judged or recorded.
  siteOf(request.siteId);
  return request;
}

/** The faces of one group picture are those of the team, in order; the next picture starts again. */
function markedEmployee({ organisation, received }: World, me: Employee, request: MarkingRequest): Employee {
  // A marking for oneself needs no search; the rest applies to group pictures.
  if (!request.supervisor) return me;
  const team = organisation.employees.filter(
    (employee) => employee.reportsTo === me.uuid && isActive(employee) && organisation.faces.has(employee.uuid),
  );
  // Markings of one picture share sender and timestamp, so their number so far is the position of
  // the next face.
  const sent = received.markings.filter(({ sentBy, timestamp }) => sentBy === me.uuid && timestamp === request.timestamp);
  // In a team of three the fourth marking takes 3 % 3 = 0, the first member again. With an empty
  // team the remainder is NaN, nothing is found and the caller is marked.
  return team[sent.length % team.length] ?? me;
}

const clockText = (minutes: number) => {
  const { hours, minutes: rest, period } = clockTime(minutes);
  return `${String(hours).padStart(2, '0')}:${String(rest).padStart(2, '0')}${period}`;
};

/**
 * Without a shift the times are left empty and the name reads No shift.
 */
function accepted(state: 'LOGIN' | 'LOGOUT', { firstName, lastName }: Employee, shift?: Shift): MarkingReply {
  return {
    status: 'success',
    state,
    type: state === 'LOGIN' ? 'LOG_IN' : 'LOG_OUT',
    message: state === 'LOGIN' ? 'Your shift has started' : 'Your shift has ended',
    empDetails: {
      firstName,
      lastName,
      rosterData: {
        shiftTime: shift ? `${clockText(shift.start)} - ${clockText(shift.end)}` : '',
        shiftDetails: { shiftName: shift?.name ?? 'No shift', pValue: fullDay, hValue: halfDay },
      },
    },
  };
}

/**
 * A reply and not a thrown Refusal, so it is recorded and repeated for the same req_uuid like an
 * accepted one.
 */
const refused = (type: RefusalType, { firstName, lastName, employeeId }: Employee): MarkingReply => ({
  status: 'error',
  type,
  message: refusals[type],
  empNameId: `${firstName} ${lastName} ${employeeId}`,
});

/**
 * Each use takes one off the switch: with times at 2, the next two markings are refused and the
 * third is judged as usual.
 */
function chosenRefusal(switches: Switches): RefusalType | undefined {
  const chosen = switches.markingRefusal;
  if (!chosen || chosen.times < 1) return undefined;
  chosen.times -= 1;
  return chosen.type;
}

/** Why a log can't start at this time, if so. */
function obstacle(logs: Log[], at: number): RefusalType | undefined {
  // After a log that ended at 10:00:00, a marking at 10:01:00 is 60,000 ms later and refused,
  // while one at 10:01:55 reaches 115,000 and passes.
  if (logs.some(({ end }) => end && at >= end && at - end < shortestPause)) return 'ALREADY_LOGGED_OUT';
  // The start belongs to a finished log, its end doesn't. A log without an end is in the way only
  // if it starts after this marking, as can happen when markings arrive out of order.
  const isWithin = ({ start, end }: Log) => (end ? start <= at && at < end : start > at);
  return logs.some(isWithin) ? 'LOGS_OVER_LAPPING' : undefined;
}

/** Ends the running log, else starts one. */
function mark(organisation: Organisation, employee: Employee, request: MarkingRequest, id: string) {
  // The marking's own time decides, not the clock, so one that is delivered late still lands where
  // it was made.
  const at = parseUtc(request.timestamp);
  // Requests for new logs that still wait don't count and so neither get ended nor stand in the
  // way.
  const logs = organisation.logs.filter(({ empId, counts }) => empId === employee.uuid && counts);
  // An open log as old as longestShift is no longer taken as running; it stays open and this
  // marking starts another.
  const running = logs.find(({ start, end }) => !end && start <= at && at - start < longestShift);
  if (running) {
    if (at - running.start < shortestPause) return refused('ALREADY_LOGGED_IN', employee);
    // running is the very object in the organisation's list, so this ends the stored log.
    running.end = at;
    running.endPosition = request.location;
    return accepted('LOGOUT', employee, shiftOf(running.shiftId));
  }
  const reason = obstacle(logs, at);
  if (reason) return refused(reason, employee);
  const site = siteOf(request.siteId);
  // A shift that isn't one of this site's leaves the log without a shift.
  const shift = site.shifts.find((each) => each.id === request.shiftId);
  const role = siteRoles(site, employee).find(({ mapId }) => mapId === request.roleSiteMapId);
  organisation.logs.push({
    id,
    empId: employee.uuid,
    siteId: site.id,
    shiftId: shift?.id,
    start: at,
    roleId: role?.id ?? employee.defaultRole,
    counts: true,
    startPosition: request.location,
  });
  return accepted('LOGIN', employee, shift);
}

/**
 * The order decides which refusal is given: a chosen one precedes the real grounds, and those
 * precede any look at the logs. It is the marked employee who has to be active, but the sender who
 * needs the permission.
 */
function judge(world: World, me: Employee, employee: Employee, request: MarkingRequest, reqUuid: string) {
  const chosen = chosenRefusal(world.switches);
  if (chosen) return refused(chosen, employee);
  if (!isActive(employee)) return refused('EMP_TERMINATED', employee);
  const right = request.supervisor ? 'MARK_ATTENDANCE:OTHER' : 'MARK_ATTENDANCE:SELF';
  // Only the presence of the key counts, not the value under it.
  if (!(right in permissionsOf(me))) return refused('NO_PERMISSION', employee);
  return mark(world.organisation, employee, request, `log-${reqUuid}`);
}

export const markingRoutes: Record<string, Answer> = {
  'POST /mark-attendance': (call, world, me) => {
    const reqUuid = call.query.get('req_uuid') ?? '';
    if (!/^[A-Za-z0-9]{32}$/.test(reqUuid)) throw new Refusal(400, 'req_uuid is 32 letters or digits', { errorCode: 400 });
    const { markings } = world.received;
    const known = markings.find((marking) => marking.reqUuid === reqUuid);
    // A repeat is answered before its body is read, so it neither changes a log nor uses up a
    // chosen refusal; only its times go up.
    if (known) {
      known.times += 1;
      return known.reply;
    }
    const request = checked(call.json<MarkingRequest>());
    const employee = markedEmployee(world, me, request);
    // A Refusal thrown before this point leaves no record, so the same req_uuid can be sent again
    // with a corrected body.
    const reply = judge(world, me, employee, request, reqUuid);
    const { timestamp, siteId, isOffline, supervisor, image } = request;
    // Of the picture only the length of its text is kept.
    markings.push({
      reqUuid, times: 1, sentBy: me.uuid, empId: employee.uuid,
      timestamp, siteId, isOffline, supervisor, pictureLength: image.length, reply,
    });
    return reply;
  },

  'POST /mark-attendance-store-image': (call, { received }) => {
    const { timeStamp, uuids, image } = call.json<{ timeStamp: string; uuids: string[]; image: string }>();
    // Without a list of uuids or a readable time nothing is recorded, whereas a missing image is
    // let through with length 0.
    if (!Array.isArray(uuids) || Number.isNaN(parseUtc(timeStamp ?? ''))) throw new Refusal(400, 'timeStamp and uuids are needed');
    received.pictures.push({ timestamp: timeStamp, uuids, pictureLength: (image ?? '').length });
    return {};
  },
};
