import { crashReports } from '@/platform/crashReports';
import { session } from '@/session';
import type { About, ActionType, AppThunk, PayloadOf, RootState, StoreAction } from '@/store';
import type { RosterTenure } from '@/store/types';
import { failureMessage, statusOf, type FailureField } from './failure';
import { askAbout } from './questions';

export interface LoadKinds {
  /** Missing where the slice keeps no flags for it. */
  load?: ActionType;
  data: ActionType;
  error?: ActionType;
}

type ErrorPayload<Kinds> = Kinds extends { error: infer Kind extends ActionType } ? PayloadOf<Kind> : never;

export interface LoadOptions<Kinds extends LoadKinds, Result> {
  /** Names the loading and error flags. */
  key: string;
  kinds: Kinds;
  /** What the slice gets of the result; all of it unless said. */
  toPayload?(result: Result, state: RootState): PayloadOf<Kinds['data']>;
  /** Where the service says what went wrong, or how to make the error kind's payload. */
  failure?: FailureField | ((error: unknown) => ErrorPayload<Kinds>);
  /** The period that the answer is for. A question for another one doesn't overtake it. */
  tenure?: RosterTenure;
  /**
   * What the load fills, where several keys fill the same: a first load, a refresh and a further page. The newest
   * question for it counts, whatever its key.
   */
  record?: string;
  /**
   * What exactly is asked about the record, where several screens ask different things. The slice hears of it with
   * each step, so that no screen takes the answer to another's question for its own.
   */
  question?: string;
  /** Adds to the record, and is dropped when the record is being replaced. */
  isFurtherPage?: boolean;
}

export interface Load<Kinds extends LoadKinds, Result> extends LoadOptions<Kinds, Result> {
  /** Names the load in reports. */
  name?: string;
  /** Asks whatever it takes. What is known before the end can be shown at once. */
  ask(show: (result: Result) => void): Promise<Result>;
}

/** Asks for `toPayload` where the result isn't what the slice gets. */
export type Fits<Kinds extends LoadKinds, Result> = [Result] extends [PayloadOf<Kinds['data']>]
  ? unknown
  : { toPayload: object };

export type Outcome<Result> =
  /** An overtaken answer changed nothing in the slice. */
  { answer: Result; isOvertaken: boolean } | { error: unknown };

function report(error: unknown, name: string): void {
  if (statusOf(error) === undefined) console.warn(name, failureMessage(error));
  else crashReports.captureException(error, { call: name });
}

const subjectOf = (record: string, tenure?: RosterTenure) => [record, tenure].join(' ');

/** Whatever is on its way to the record no longer fills it. */
export const dropAnswers = (record: string, tenure?: RosterTenure) => void askAbout(subjectOf(record, tenure));

/**
 * The way of everything that a slice gets from a service: load kind, question, then data or error kind, all under one
 * key. An answer that a newer question has overtaken changes nothing but its own loading flag. The outcome tells the
 * caller what came; of an ended session not even the caller hears.
 */
export const load =
  <Kinds extends LoadKinds, Result = PayloadOf<Kinds['data']>>(
    options: Load<Kinds, Result> & Fits<Kinds, Result>,
  ): AppThunk<Promise<Outcome<Result>>> =>
  async (dispatch, getState) => {
    const { key, kinds, ask, toPayload, failure = 'errorMessage', tenure, record, isFurtherPage = false } = options;
    const name = options.name ?? `${kinds.data} ${key}`;
    const isSessionHere = session.watch();
    const subject = record ?? `${kinds.data} ${key}`;
    const question = askAbout(subjectOf(subject, tenure), isFurtherPage);
    const flag = askAbout(`flag ${kinds.load} ${key}`);

    // The options' types have tied each payload to its kind.
    const tell = (type: ActionType, payload: unknown, more?: { tenure?: RosterTenure; about?: About }) =>
      dispatch({ type, payload, key, ...more } as StoreAction);

    const about = (state: About['state']) =>
      options.question !== undefined && !isFurtherPage
        ? { about: { record: subject, question: options.question, state } }
        : undefined;

    const show = (result: Result) => {
      const payload = toPayload ? toPayload(result, getState()) : result;
      tell(kinds.data, payload, { tenure, ...about('answered') });
      question.replaced();
    };
    const clearFlag = () => {
      if (kinds.load && flag.counts()) tell(kinds.load, false);
    };

    if (kinds.load) tell(kinds.load, true, about('asked'));
    try {
      const answer = await session.during(ask((early) => isSessionHere() && question.counts() && show(early)));
      const isOvertaken = !question.counts();
      if (isOvertaken) clearFlag();
      else show(answer);
      return { answer, isOvertaken };
    } catch (error) {
      report(error, name);
      const payload = typeof failure === 'function' ? failure(error) : failureMessage(error, failure);
      if (!question.counts()) clearFlag();
      else if (kinds.error) tell(kinds.error, payload, about('failed'));
      return { error };
    }
  };
