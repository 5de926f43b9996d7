import { Refusal } from '../http/reply';
import { employeeOf } from '../organisation';
import { addDays, dayOf } from '../organisation/days';
import { moreHolidayRequests } from '../organisation/holidays';
import { moreLeaves } from '../organisation/leaves';
import { moreMembers } from '../organisation/people';
import { recordStatus, type ResignationRules } from '../organisation/resignations';
import { resetWorld, type World } from '../world';
import type { Fault } from './faults';
import type { PushText } from './pushStream';
import { refusals, type RefusalType, type Switches } from './switches';

function addMembers(count: number, { organisation }: World) {
  const members = moreMembers(count, organisation.seededOn);
  organisation.employees.push(...members);
  for (const { uuid } of members) organisation.faces.set(uuid, 'drawn');
  return members;
}

/**
 * The switches of the sandbox, for tests in the same process. Each is also reached as
 * `POST /sandbox/{name}` with its argument as the JSON body.
 */
export function createControl(world: World) {
  /** `Switches` says what each value does. */
  const setter =
    <Name extends keyof Switches>(name: Name) =>
    (value: Switches[Name]) => {
      world.switches[name] = value;
    };
  return {
    /** Moves the services' time by so many milliseconds against the real one. */
    shiftClock: (milliseconds: number) => world.clock.shiftTo(milliseconds),
    setClock: (time: Date | string) => world.clock.set(time),

    addFault: (fault: Fault) => {
      if (typeof fault?.path !== 'string') throw new Refusal(400, 'A fault needs a path');
      world.faults.push({ ...fault });
    },
    clearFaults: () => {
      world.faults.length = 0;
    },

    refuseMarkings: ({ type, times = 1 }: { type: RefusalType; times?: number }) => {
      if (!(type in refusals)) throw new Refusal(400, `type is one of ${Object.keys(refusals).join(', ')}`);
      world.switches.markingRefusal = { type, times };
    },

    /** Sends a push message to every open browser and gives their number. */
    push: (text: PushText) => world.pushes.send(text),

    /** Seconds that new access tokens last. */
    setTokenLife: (seconds: number) => {
      world.sessions.tokenLife = seconds;
    },
    expireTokens: () => world.sessions.expireAccess(),
    endSessions: () => world.sessions.endAll(),

    setAttendanceOff: setter('isAttendanceOff'),
    /** Changes some of what the organisation has switched on. */
    setOrgConfig: (changes: Partial<Switches['orgConfig']>) => {
      world.switches.orgConfig = { ...world.switches.orgConfig, ...changes };
    },
    setModule: setter('module'),
    setPayPartner: setter('payPartner'),
    setMissingRights: setter('missingRights'),
    /** More guards for Ravi's team, to page and scroll through. */
    addMembers: (count: number) => void addMembers(count, world),
    /** More guards for Ravi's team who each ask for a leave, from half as many sites. */
    addLeaveRequests: (count: number) => {
      const { organisation } = world;
      organisation.leaves.push(...moreLeaves(addMembers(count, world), organisation.seededOn));
    },
    /** The same for an optional holiday. */
    addHolidayRequests: (count: number) => {
      const { organisation } = world;
      organisation.holidayRequests.push(...moreHolidayRequests(addMembers(count, world), organisation.seededOn));
    },
    setMoreTags: setter('moreTags'),
    setMoreSites: setter('moreSites'),
    setMoreAssignments: setter('moreAssignments'),
    /** Changes some of the organisation's rules for resignations. */
    setResignationRules: (changes: Partial<ResignationRules>) => {
      world.switches.resignationRules = { ...world.switches.resignationRules, ...changes };
    },
    /** Refuses somebody's request, or lets it expire, so many days ago. */
    endResignation: ({ empId, status, daysAgo = 0 }: { empId: string; status: 'REJECTED' | 'EXPIRED'; daysAgo?: number }) => {
      const day = addDays(dayOf(world.clock.now()), -daysAgo);
      recordStatus(employeeOf(world.organisation, empId), status, day);
    },
    setRemoteConfig: setter('remoteConfig'),

    /** What the switches say now. */
    state: () => ({
      time: new Date(world.clock.now()).toISOString(),
      clockShift: world.clock.shift,
      tokenLife: world.sessions.tokenLife,
      faults: world.faults,
      ...world.switches,
    }),
    requests: () => world.requests,
    received: () => world.received,

    /** Everything as at the start; who is signed in stays so. */
    reset: () => resetWorld(world),
  };
}

export type Control = ReturnType<typeof createControl>;
