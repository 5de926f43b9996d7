interface Subject {
  /** The newest question that replaces the record, and the newest that adds to it. */
  whole?: symbol;
  page?: symbol;
}

const subjects = new Map<string, Subject>();

/**
 * Notes a question about a record, and tells later whether its answer still counts. A newer question for the whole
 * record overtakes every older one; a question for a further page overtakes only other pages.
 */
export function askAbout(record: string, isFurtherPage = false) {
  const ticket = Symbol(record);
  const subject = subjects.get(record) ?? {};
  subjects.set(record, subject);
  if (isFurtherPage) subject.page = ticket;
  else Object.assign(subject, { whole: ticket, page: undefined });
  return {
    counts: () => (isFurtherPage ? subject.page : subject.whole) === ticket,
    /**
     * To be called once the record holds the answer: further pages that were asked for before then belong to the old
     * record.
     */
    replaced() {
      if (!isFurtherPage) subject.page = undefined;
    },
  };
}
