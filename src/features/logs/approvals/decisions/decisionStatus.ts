import type { RootState } from '@/store';
import { hasRight, selectOrgConfig } from '@/store/selectors';
import type { ApprovalLogItem } from '@/store/types';

/** What the approve button does; nothing for somebody who may not decide at all. */
export type DecisionStatus = 'APPROVED' | 'ESCALATED' | false;

/** With two levels of approval, a supervisor of the first level hands a request on to the second. */
const statusBy =
  (level: 'regularisation' | 'empRegularisation', module: string) =>
  (state: RootState): DecisionStatus => {
    if (selectOrgConfig(state)[level]?.level !== 2 || hasRight(state, `${module}:APPROVE-REJECT`)) return 'APPROVED';
    return hasRight(state, `${module}:ESCALATE-REJECT`) && 'ESCALATED';
  };

export const getRegApprovalStatus = statusBy('regularisation', 'TEAM_REGULARISATION');
export const getSelfRegApprovalStatus = statusBy('empRegularisation', 'TEAM_SELF_REGULARISATION');

type Typed = Pick<ApprovalLogItem, 'regularisationType'>;

const isOfEmployee = ({ regularisationType }: Typed) => regularisationType === 'employeeRegularisation';

export const selectDecisionStatus = (state: RootState, request: Typed) =>
  isOfEmployee(request) ? getSelfRegApprovalStatus(state) : getRegApprovalStatus(state);

export const selectApprovalLevel = (state: RootState, request: Typed) =>
  selectOrgConfig(state)[isOfEmployee(request) ? 'empRegularisation' : 'regularisation']?.level;
