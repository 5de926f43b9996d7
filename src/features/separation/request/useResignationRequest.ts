import { fetchEmployee } from '@/services/employees';
import { useParams } from '@/services/navigation';
import { getEmployeeProfileInfo } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOrgId } from '@/store/selectors';
import type { LoadProps } from '@/ui/kit/page/loads';
import { useLoads } from '@/ui/kit/page/useLoads';
import { fetchResignationConfig } from '../service';
import { useLookUp } from '../shared/useLookUp';
import type { Leaver, ResignationConfig } from '../types';

const noRules: ResignationConfig = {};

/** Whose request the page shows, with the organisation's rules: the own one, or a reportee's that a manager has opened. */
export function useResignationRequest() {
  const dispatch = useAppDispatch();
  const { isHierarchialView = false, reprteeData } = useParams<'SeparationRequest'>();
  const reportee = isHierarchialView ? reprteeData : undefined;
  const orgId = useAppSelector(selectOrgId) ?? '';
  const own = useAppSelector(({ user }) => user.epmloyeeData);
  const ownLoads = useLoads('user', { first: 'epmloyeeData' });
  const rules = useLookUp(() => fetchResignationConfig(orgId));
  const found = useLookUp(async () => reportee && fetchEmployee(orgId, reportee.uuid));

  const record: Leaver = reportee ? { ...reportee, ...found.answer } : own;
  const isMissing = !record.uuid;
  const loads: LoadProps = {
    // Loading the rules again mustn't replace the form by a loader: what was typed would be lost.
    isLoading: (rules.isLoading && !rules.failure) || found.isLoading || (isMissing && ownLoads.isLoading),
    error: isMissing && (ownLoads.error || true),
    refreshError: found.failure ?? (rules.isLoading ? undefined : rules.failure),
    onLoad() {
      if (rules.failure) rules.load();
      if (reportee) found.load();
      else if (isMissing) void getEmployeeProfileInfo(dispatch);
    },
  };
  return { isManager: !!reportee, record, rules: rules.answer ?? noRules, loads };
}
