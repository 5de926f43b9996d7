import type { Unsubscribe } from '../types';
import type { Capture } from './capture';
import type { CameraWords } from './words';

export type Facing = 'front' | 'back';

/** What a caller wants of the camera. */
export interface Task {
  startsWith: Facing;
  takesSeveral: boolean;
  asksForBlink: boolean;
  isFirst: boolean;
  words: CameraWords;
  onCapture(capture: Capture): Promise<void>;
}

/** One opening of the camera. */
export interface Visit extends Task {
  /** Gives the screen back; a capture that is being saved still counts. */
  end(): void;
  /** The person wants no capture after all. Does nothing once it's handed over: from then on it counts. */
  cancel(): void;
  isCancelled: boolean;
}

let current: Visit | undefined;
let callbacks: (() => void)[] = [];
const hosts = new Set<() => void>();

const tellHosts = () => hosts.forEach((tell) => tell());

function end(visit: Visit) {
  if (visit !== current) return;
  const waiting = callbacks;
  current = undefined;
  callbacks = [];
  tellHosts();
  waiting.forEach((callback) => callback());
}

export const currentVisit = () => current;

/** For the host that shows the camera. Without a host there is none, and an open visit ends. */
export function subscribeHost(tell: () => void): Unsubscribe {
  hosts.add(tell);
  return () => {
    hosts.delete(tell);
    if (!hosts.size) current?.end();
  };
}

/** A second call while the camera is open only waits for its end. */
export function openCamera(task: Task, callback: () => void) {
  callbacks.push(callback);
  if (current) return;
  let isHandedOver = false;
  const visit: Visit = {
    ...task,
    onCapture(capture) {
      isHandedOver = true;
      return task.onCapture(capture);
    },
    isCancelled: false,
    end: () => end(visit),
    cancel() {
      if (isHandedOver) return;
      visit.isCancelled = true;
      end(visit);
    },
  };
  current = visit;
  if (hosts.size) tellHosts();
  else visit.end();
}
