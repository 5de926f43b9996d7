import { createQueue } from '../queue';

/**
 * Android shows one question at a time and tells the answer only to who asked last: everything that asks the person
 * takes its turn here.
 */
export const askInTurn = createQueue();
