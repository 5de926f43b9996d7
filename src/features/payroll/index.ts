export { AmountRow } from './AmountRow';
export { renderTranslationContent } from './componentNames';
export type { PartnerParams } from './partner/types';
export { periodOf, type PayCycle } from './payCycles';
export { InfoStrip } from './InfoStrip';
export { PeriodRow } from './PeriodRow';
export { readAmounts } from './readAmounts';
export { WordsRow } from './WordsRow';
