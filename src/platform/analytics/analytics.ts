/*
 * Queues events and posts them in batches to the configured address; with an empty address nothing
 * is queued. Leaving the active state flushes the queue, as the app may not run again.
 */
import { AppState } from 'react-native';
import { callLimits } from '../callLimits';
import { config } from '../config';
import { fetchInTime } from '../fetchInTime';
import { eventQueue } from './queue';
import type { Analytics, EventProperties } from './types';

const queue = eventQueue((batch) => {
  const request = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(batch),
    keepalive: true, // a browser sends it even when the page is being closed
    limit: callLimits.change,
  };
  return fetchInTime(config.ANALYTICS_URL, request, ({ ok, status }) => {
    // The queue repeats a batch only when sending rejects, so a bad status has to throw.
    if (!ok) throw new Error(`Status ${status}`);
  });
});

const isOn = config.ANALYTICS_URL !== '';
let profile: EventProperties | undefined;

if (isOn) AppState.addEventListener('change', (state) => state !== 'active' && queue.flush());

export const analytics: Analytics = {
  recordEvent(name, properties) {
    // The profile is taken now, so a later logout does not change events already waiting.
    if (isOn) queue.add({ name, properties, profile });
  },
  userLogin(next) {
    profile = next;
  },
  userLogout() {
    profile = undefined;
  },
};
