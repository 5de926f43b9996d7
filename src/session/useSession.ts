/*
 * Redraws a component when the session's observable reports a change.
 */
import { useSyncExternalStore } from 'react';
import { session } from './session';

export const useSession = () => useSyncExternalStore(session.subscribe, session.get);
