import { Clock } from './control/clock';
import type { Fault } from './control/faults';
import { PushStream } from './control/pushStream';
import { Received } from './control/received';
import type { LoggedRequest } from './control/requestLog';
import { startSwitches, type Switches } from './control/switches';
import { seedOrganisation, type Organisation } from './organisation';
import { dayOf, hours } from './organisation/days';
import { longTokenLife, Sessions } from './sessions';

/** All that the sandbox remembers; gone when it stops. */
export interface World {
  clock: Clock;
  sessions: Sessions;
  pushes: PushStream;
  organisation: Organisation;
  switches: Switches;
  faults: Fault[];
  requests: LoggedRequest[];
  received: Received;
  /** When somebody signed in last called a service, by the machine's own clock; 0 before the first call. */
  lastUse: number;
}

const freshParts = (clock: Clock) => ({
  organisation: seedOrganisation(clock.now()),
  switches: startSwitches(),
  faults: [],
  requests: [],
  received: new Received(),
  lastUse: 0,
});

export function createWorld(start?: Date): World {
  const clock = new Clock(start);
  return { clock, sessions: new Sessions(clock.now), pushes: new PushStream(), ...freshParts(clock) };
}

/** Everything as at the start; who is signed in stays so. */
export function resetWorld(world: World) {
  world.clock.shiftTo(0);
  world.sessions.tokenLife = longTokenLife;
  Object.assign(world, freshParts(world.clock));
}

/** A new day gets a new organisation, unless somebody is in the middle of using the old one. */
export function renewDaily(world: World) {
  const now = world.clock.now();
  const isIdle = Date.now() - world.lastUse > hours(1);
  world.lastUse = Date.now();
  if (isIdle && world.organisation.seededOn < dayOf(now)) world.organisation = seedOrganisation(now);
}

/** The name that this process has for a zone, or for its own; nothing for one that it doesn't know. */
function zoneOf(timeZone?: string) {
  try {
    return new Intl.DateTimeFormat('en', { timeZone }).resolvedOptions().timeZone;
  } catch {
    return undefined;
  }
}

/** The first to sign in brings the time zone: the demo's days and shifts are then those of that phone. */
export function followZone(world: World, timeZone: string) {
  const zone = zoneOf(timeZone);
  if (world.lastUse || !zone || zone === zoneOf()) return;
  process.env.TZ = zone;
  world.organisation = seedOrganisation(world.clock.now());
}
