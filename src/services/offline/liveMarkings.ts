/** Request ids of the stored captures that a screen is sending at this moment. The sync leaves them to it. */
export const liveMarkings = new Set<string>();
