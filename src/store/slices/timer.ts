import { tableReducer } from '../tableReducer';

/** Seconds left until the next self marking; 0 when it is free. */
const initial = { timerCount: 0 };

export const timer = tableReducer(initial, { TIME_BOUND_FOR_MARK_ATTENDANCE: 'timerCount' });
