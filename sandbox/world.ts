import { Clock } from './control/clock';
import { seedOrganisation, type Organisation } from './organisation';
import { Sessions } from './sessions';

/** All that the sandbox remembers; gone when it stops. */
export interface World {
  clock: Clock;
  sessions: Sessions;
  organisation: Organisation;
}

export function createWorld(start?: Date): World {
  const clock = new Clock(start);
  return { clock, sessions: new Sessions(clock.now), organisation: seedOrganisation(clock.now()) };
}
