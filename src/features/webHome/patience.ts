/** On a network that is there but hardly answers, nobody waits longer for the first of a page, in milliseconds. */
export const patience = 15_000;
