import { AppState } from 'react-native';
import { config } from '../config';
import { eventQueue } from './queue';
import type { Analytics, EventProperties } from './types';

const queue = eventQueue(async (batch) => {
  const answer = await fetch(config.ANALYTICS_URL, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(batch),
    keepalive: true, // a browser sends it even when the page is being closed
  });
  if (!answer.ok) throw new Error(`Status ${answer.status}`);
});

const isOn = config.ANALYTICS_URL !== '';
let profile: EventProperties | undefined;

if (isOn) AppState.addEventListener('change', (state) => state !== 'active' && queue.flush());

export const analytics: Analytics = {
  recordEvent(name, properties) {
    if (isOn) queue.add({ name, properties, profile });
  },
  userLogin(next) {
    profile = next;
  },
  userLogout() {
    profile = undefined;
  },
};
