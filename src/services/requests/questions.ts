interface Subject {
  /** The newest question that replaces the record, and the newest that adds to it. */
  whole?: symbol;
  page?: symbol;
}

const subjects = new Map<string, Subject>();

/**
 * Asks about a record, and tells until the answer comes whether it still counts: a newer question for the whole record
 * overtakes every older one, and one for a further page only another page.
 */
export function askAbout(record: string, isFurtherPage = false) {
  const ticket = Symbol(record);
  const subject = subjects.get(record) ?? {};
  subjects.set(record, subject);
  if (isFurtherPage) subject.page = ticket;
  else Object.assign(subject, { whole: ticket, page: undefined });
  return {
    counts: () => (isFurtherPage ? subject.page : subject.whole) === ticket,
    /** The record holds the answer: a page asked for meanwhile belongs to what it held before. */
    replaced() {
      if (!isFurtherPage) subject.page = undefined;
    },
  };
}
