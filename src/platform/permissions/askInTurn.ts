import { createQueue } from '../queue';

/**
 * Runs everything that asks the person a system question one after the other. Android shows one question at a time, and
 * gives the answer only to the last caller.
 */
export const askInTurn = createQueue();
