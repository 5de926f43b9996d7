import { config } from '@/platform/config';
import { addressOf, dropAnswers, load, part, type Fits, type Load, type LoadKinds } from '@/services/requests';
import { actionTypes, type ActionType } from '@/store/actionTypes';
import { selectEmployeeId, selectOrgConfig, selectOrgId } from '@/store/selectors';
import type { AppThunk, RootState, StoreAction } from '@/store';
import type { TeamState } from '@/store/slices/team';
import type { FilterTags } from '../types';

export const employees = (state: RootState) => addressOf(config.BASE_EMP_URL)`/org/${selectOrgId(state)}`;
export const attendance = (state: RootState) => addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(state)}`;
export const customers = (state: RootState) => addressOf(config.BASE_CUST_URL)`/org/${selectOrgId(state)}`;

/** The body that every question for a list of employees needs. */
export const employeeQueryBody = { tavrel: { faceReg: [], missingInfo: [] } };

export const tagsIn = ({ role = [], site = [] }: FilterTags = {}) =>
  (role.length > 0 ? part`&function=${role.join(',')}` : '') + (site.length > 0 ? part`&location=${site.join(',')}` : '');

/**
 * Narrows a list to one manager's people where the organisation goes by its reporting line. They are one's own unless
 * said.
 */
export const reportingTo = (state: RootState, managerId?: string) =>
  selectOrgConfig(state).isHierarchicalViewEnabled ? part`&reportsTo=${managerId || selectEmployeeId(state)}` : '';

type Named<Kind extends string> = Kind extends `${infer Name}_LOAD` ? Name : never;
type KindBy<Name extends string> = Name extends keyof typeof actionTypes ? (typeof actionTypes)[Name] : never;
const kindBy = <Name extends string>(name: Name) => (actionTypes as Record<string, ActionType>)[name] as KindBy<Name>;

/** The three kinds of a load by the name that they share. */
export const kindsOf = <Name extends Named<ActionType>, Data extends ActionType = KindBy<`${Name}_DATA`>>(
  name: Name,
  data?: Data,
) => ({
  load: kindBy(`${name}_LOAD`),
  data: data ?? (kindBy(`${name}_DATA`) as Data),
  error: kindBy(`${name}_ERROR`),
});

/** What a load fills: a field of the slice, or the counts beside the options of the filter sheet. */
export type TeamRecord = keyof Omit<TeamState, 'loading' | 'error' | 'questions'> | 'teamFilterCount';

/** Gives equal texts for equal questions, whatever the order of their fields. */
export const questionText = (question: object = {}) =>
  JSON.stringify(Object.entries(question).filter(([, value]) => value !== undefined).sort());

interface TeamLoad<Kinds extends LoadKinds, Result> extends Omit<Load<Kinds, Result>, 'record' | 'question'> {
  record: TeamRecord;
  /** What is asked about the record. `useAnswer` finds the answer by an equal question. */
  question?: object;
}

/** Fills a record that several screens show, each for a question of its own. */
export const ask = <Kinds extends LoadKinds, Result>(options: TeamLoad<Kinds, Result> & Fits<Kinds, Result>) =>
  load<Kinds, Result>({ ...options, question: questionText(options.question) });

/** Empties a record, and drops an answer that is on its way to it. */
export const emptyRecord =
  (record: TeamRecord, action: StoreAction): AppThunk =>
  (dispatch) => {
    dropAnswers(record);
    dispatch({ ...action, about: { record, question: '', state: 'answered' } });
  };

/** What every load of this service takes. */
export interface Keyed {
  /** Names the loading and error flags. */
  key?: string;
}

export interface Paged extends Keyed {
  pageNumber?: number;
  /** Adds the page to the list. */
  isLoadMore?: boolean;
}
