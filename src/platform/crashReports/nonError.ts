import type { Event, EventHint } from '@sentry/browser';

const mark = 'nonErrorException';

function textOf(event: Event, { originalException }: EventHint): unknown {
  const exceptions = event.exception?.values;
  if (exceptions?.length) return exceptions[0].value;
  return event.message ?? (originalException as Partial<Error> | undefined)?.message ?? originalException;
}

/**
 * The text of an event for something thrown that is no error; null for any other event. Its stack is of the reporter's
 * own making, so the text is reported once more, with a mark. The marked report gives null too.
 */
export function nonErrorText(event: Event, hint: EventHint): string | null {
  const text = textOf(event, hint);
  const isMarked = event.extra?.[mark] === true;
  return typeof text === 'string' && text.startsWith('Non-Error exception captured') && !isMarked ? text : null;
}

/** The default fingerprint, spelt out: without it the library takes the second report for a repetition and drops it. */
export const asNonError = { extra: { [mark]: true }, fingerprint: ['{{ default }}'] };
