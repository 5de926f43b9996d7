import { useState } from 'react';
import { useSites } from '@/features/leaveSites';
import { useParams } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import { useQuota } from '../useQuota';
import type { Application } from './application';
import { leaveTypesOf } from './leaveTypes';

interface Answers extends Pick<Application, 'duration' | 'slot' | 'message' | 'document'> {
  typeName?: string;
  siteChoice?: string;
}

/** The form's answers, with the days that the screen was opened for; `application` is there once they are complete. */
export function useApplication() {
  const { empId = '', startDate, endDate: lastDay } = useParams<'ApplyLeaves'>();
  const endDate = startDate && lastDay && lastDay < startDate ? undefined : lastDay;
  const { daysToEditRosterHistory } = useAppSelector(selectOrgConfig);
  const [answers, setAnswers] = useState<Answers>({ duration: 'FULL_DAY', slot: 'FIRST_HALF', message: '' });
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
  };
}
