/*
 * Keeps the rostered sites by tenure, so that an answer for one tenure replaces that tenure's list
 * alone and leaves the lists of the other tenures alone.
 */
import { noFlags, type KeyedFlags } from '../keyedFlags';
import { keyedReducer } from '../tableReducer';
import type { RosterSite, RosterTenure } from '../types';

interface RosterState extends KeyedFlags {
  rosterData: Partial<Record<RosterTenure, RosterSite[]>>;
}

const initial: RosterState = { ...noFlags, rosterData: {} };

export const roster = keyedReducer<RosterState>(initial, {
  load: ['ROSTER_LAOD'],
  data: {
    ROSTER_DATA: ({ tenure, payload }, { rosterData }) => ({
      rosterData: { ...rosterData, [tenure]: payload },
    }),
  },
  error: ['ROSTER_ERROR'],
});
