export { AmountRow } from './AmountRow';
export { renderTranslationContent } from './componentNames';
export type { PartnerParams } from './partner/types';
export type { PayCycle } from './payCycles';
export type { PayrollProfile } from './types';
export { InfoStrip } from './InfoStrip';
export { PeriodRow } from './PeriodRow';
export { readAmounts, readRecord } from './readRecord';
export { WordsRow } from './WordsRow';
