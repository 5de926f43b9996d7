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
  /** Turns the result into what the slice keeps. Without it the slice keeps the result. */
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
  /** The answer adds to the record, and is dropped once a newer question replaces the record. */
  isFurtherPage?: boolean;
}

export interface Load<Kinds extends LoadKinds, Result> extends LoadOptions<Kinds, Result> {
  /** Names the load in reports. */
  name?: string;
  /** Asks the services. `show` shows a result that is known before the last answer. */
  ask(show: (result: Result) => void): Promise<Result>;
}

/** Makes `toPayload` a must where the result isn't what the slice keeps. */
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

/** Answers that are still on their way no longer fill the record. */
export const dropAnswers = (record: string, tenure?: RosterTenure) => void askAbout(subjectOf(record, tenure));

/**
 * Fills a slice from a service: it sends the load kind, asks, and sends the data or the error kind, all under one key.
 * An answer that a newer question has overtaken only clears its own loading flag. The outcome gives the caller the
 * answer too. After the session's end neither the slice nor the caller hears of it.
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
