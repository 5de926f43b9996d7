/*
 * Serves the organisation's attendance settings, or a 426 refusal while attendance is switched
 * off, and compares a phone's time with the sandbox clock.
 */
import type { Answer } from '../../http/router';
import { Refusal } from '../../http/reply';

/**
 * In seconds, like the path parameter.
 */
const allowedDrift = 5 * 60;

export const settingsRoutes: Record<string, Answer> = {
  'GET /org/{orgId}/org-level-config-app': (_call, { switches }) => {
    if (switches.isAttendanceOff) throw new Refusal(426, 'Attendance is switched off for your organisation');
    return switches.orgConfig;
  },

  'GET /validate-time/{seconds}': ({ params }, { clock }) => {
    // The clock counts milliseconds, hence the division. A drift of exactly 300 seconds still
    // passes, and text that is no number becomes NaN and fails.
    const isValid = Math.abs(Number(params.seconds) - clock.now() / 1000) <= allowedDrift;
    return { isValid, message: isValid ? '' : 'The time of your phone is wrong. Set it to automatic.' };
  },
};
