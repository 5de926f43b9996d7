import { readAmount } from '@/services/formatters/amount';
import type { ClearanceFormData } from '@/store/types';

/** 0 while unanswered, 1 for yes, -1 for no. */
export type Answer = 0 | 1 | -1;

export interface ClearanceAnswers {
  /** Spelt so. */
  attencenceAndLeavesApproved: Answer;
  claimsApproved: Answer;
  idCardSubmitted: Answer;
  /** As typed. */
  recoveryAmount: string;
  separationRemarks: string;
}

export const unanswered: ClearanceAnswers = {
  attencenceAndLeavesApproved: 0,
  claimsApproved: 0,
  idCardSubmitted: 0,
  recoveryAmount: '',
  separationRemarks: '',
};

/** The form can be filed once everything is settled. */
export const canFile = (answers: ClearanceAnswers) =>
  answers.attencenceAndLeavesApproved === 1 &&
  answers.claimsApproved === 1 &&
  answers.idCardSubmitted === 1 &&
  answers.separationRemarks !== '' &&
  readAmount(answers.recoveryAmount) !== undefined;

export const toForm = ({ recoveryAmount, separationRemarks }: ClearanceAnswers): ClearanceFormData => ({
  attencenceAndLeavesApproved: true,
  claimsApproved: true,
  idCardSubmitted: true,
  separationRemarks,
  recoveryAmount: recoveryAmount ? readAmount(recoveryAmount) : undefined,
});

const answerOf = (isSettled?: boolean): Answer => (isSettled ? 1 : -1);

export const toAnswers = (form: Partial<ClearanceFormData>): ClearanceAnswers => ({
  attencenceAndLeavesApproved: answerOf(form.attencenceAndLeavesApproved),
  claimsApproved: answerOf(form.claimsApproved),
  idCardSubmitted: answerOf(form.idCardSubmitted),
  recoveryAmount: form.recoveryAmount ? String(form.recoveryAmount) : '',
  separationRemarks: form.separationRemarks ?? '',
});

/** Answers from the counts whether attendance and leaves are settled. A missing count leaves the question open. */
export function presetFor(...counts: (number | undefined)[]): Answer {
  if (counts.some((count) => !!count)) return -1;
  return counts.includes(undefined) ? 0 : 1;
}
