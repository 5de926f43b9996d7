/*
 * Turns reporting calls into actions on a library that may arrive later. Times are taken at the
 * moment of the call and kept in plain objects; spans are created from them only when the action
 * runs, so slow loading doesn't lengthen a measurement.
 */
import { useEffect, useState, type ComponentType } from 'react';
import type { captureException, setContext, setUser, startInactiveSpan } from '@sentry/browser';
import type { CrashReports, Span } from './types';

/** What the libraries of both targets have in common. */
export interface Library {
  captureException: typeof captureException;
  startInactiveSpan: typeof startInactiveSpan;
  setUser: typeof setUser;
  setContext: typeof setContext;
}

interface Timing {
  op?: string;
  name: string;
  startTime: number;
  endTime: number;
}

/**
 * finish writes to the same object that is returned, so whoever holds it sees the end. An endTime
 * of 0 means not finished.
 */
function timer(name: string, op?: string): Timing & Span {
  const timing = { op, name, startTime: Date.now(), endTime: 0, finish: () => void (timing.endTime = Date.now()) };
  return timing;
}

type Shared = Pick<CrashReports, 'captureException' | 'startTransaction' | 'setUser' | 'setContext' | 'profile'>;

/** Measures times by itself and hands them over when complete, as the library may load later. */
export const reports = (withLibrary: (action: (library: Library) => void) => void): Shared => ({
  captureException: (error, extra) => withLibrary((library) => library.captureException(error, { extra })),
  setUser: (user) => withLibrary((library) => library.setUser(user)),
  setContext: (name, context) => withLibrary((library) => library.setContext(name, context)),
  startTransaction(name) {
    const whole = timer(name);
    const parts: Timing[] = [];
    return {
      startChild({ op, description }) {
        const part = timer(description, op);
        parts.push(part);
        return part;
      },
      finish() {
        whole.finish();
        withLibrary((library) => {
          const parentSpan = library.startInactiveSpan({ ...whole, forceTransaction: true });
          // A part that was never finished ends with the whole: started at 1000 in a transaction
          // that ends at 1500, it counts 500 ms.
          for (const part of parts) library.startInactiveSpan({ ...part, parentSpan }).end(part.endTime || whole.endTime);
          parentSpan.end(whole.endTime);
        });
      },
    };
  },
  // Call this outside of rendering: each call makes a new component type, and React would mount
  // the screen anew for it.
  profile<Props extends object>(name: string, Screen: ComponentType<Props>) {
    return function Profiled(props: Props) {
      // State keeps the time of the first render; later renders don't move it.
      const [startTime] = useState(Date.now);
      useEffect(() => {
        const endTime = Date.now();
        // With onlyIfParent, nothing is recorded unless another span is active when the action
        // runs.
        const span = { name: `<${name}>`, op: 'ui.react.mount', startTime, onlyIfParent: true };
        withLibrary((library) => library.startInactiveSpan(span).end(endTime));
      }, [startTime]);
      return <Screen {...props} />;
    };
  },
});
