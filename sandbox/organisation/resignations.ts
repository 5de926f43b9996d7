import type { ResignationStatus } from '../../src/store/types/employee';
import { addDays, type Day } from './days';
import type { Employee } from './types';

/** What the organisation has agreed on for people who leave. */
export const resignationRules = {
  status: 'active',
  noticePeriodConfigs: [{ noticePeriod: 30 }],
  /** Days after a refusal or a revocation. */
  coolingPeriod: 15,
  reasonRequired: true,
  resignationReasons: ['Other work', 'Relocation', 'Health', 'Studies', 'Family'],
};

export type ResignationRules = typeof resignationRules;

/** A refusal leaves its mark in the history alone. */
export function recordStatus(employee: Employee, status: ResignationStatus, day: Day) {
  employee.resignationStatus = status === 'REJECTED' ? '' : status;
  employee.resignationHistory = [
    ...(employee.resignationHistory ?? []),
    { resignationStatus: status, resignationUpdatedOn: day },
  ];
}

/** The first day on which somebody may ask again: whoever took the own request back needn't wait. */
export function mayApplyFrom({ uuid, resignationHistory, resignationWithdrawnBy }: Employee, rules: ResignationRules): Day {
  const last = resignationHistory?.at(-1);
  const isRevoked = last?.resignationStatus === 'WITHDRAWN' && resignationWithdrawnBy !== uuid;
  if (!last || !rules.coolingPeriod || !(isRevoked || last.resignationStatus === 'REJECTED')) return '';
  return addDays(last.resignationUpdatedOn, rules.coolingPeriod + 1);
}
