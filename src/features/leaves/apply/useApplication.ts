import { useState } from 'react';
import { useSites } from '@/features/leaveSites';
import { useParams } from '@/services/navigation';
import { session } from '@/session';
import { useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import type { Day } from '@/store/types';
import { useQuota } from '../useQuota';
import type { Application } from './application';
import { leaveTypesOf } from './leaveTypes';

interface Answers extends Pick<Application, 'duration' | 'slot' | 'message' | 'document'> {
  typeName?: string;
  siteChoice?: string;
}

interface FilledForm {
  empId: string;
  startDate?: Day;
  endDate?: Day;
  answers: Answers;
}

/** An application that failed: the form opens with it until the next one is sent. */
let failed: (FilledForm & { isCurrent(): boolean }) | undefined;

/** The form's answers, with the days that the screen was opened for; `application` is there once they are complete. */
export function useApplication() {
  const { empId = '', ...days } = useParams<'ApplyLeaves'>();
  const [before] = useState(() => (failed?.isCurrent() && failed.empId === empId ? failed : undefined));
  const { startDate = before?.startDate, endDate: lastDay = before?.endDate } = days;
  const endDate = startDate && lastDay && lastDay < startDate ? undefined : lastDay;
  const { daysToEditRosterHistory } = useAppSelector(selectOrgConfig);
  const [answers, setAnswers] = useState<Answers>(before?.answers ?? { duration: 'FULL_DAY', slot: 'FIRST_HALF', message: '' });
  const { typeName, siteChoice, ...others } = answers;

  const { quota } = useQuota(empId);
  const types = quota ? leaveTypesOf(quota, daysToEditRosterHistory) : [];
  const type = types.find(({ name }) => name === typeName);
  const sites = useSites(empId, siteChoice);
  const { siteId } = sites;
  const application: Application | undefined =
    type && siteId && startDate && endDate && (others.document || !type.isDocumentMandate)
      ? { type, siteId, startDate, endDate, ...others, isForOthers: !!empId }
      : undefined;
  return {
    empId,
    startDate,
    endDate,
    answers,
    set: (change: Partial<Answers>) => setAnswers((before) => ({ ...before, ...change })),
    types,
    type,
    sites,
    application,
    /** Notes that the application is sent. Gives a function that keeps the answers, for when it fails. */
    noteSending() {
      const isCurrent = session.watch();
      failed = undefined;
      return () => void (failed = { empId, startDate, endDate, answers, isCurrent });
    },
  };
}
