export { AmountRow } from './AmountRow';
export { renderTranslationContent } from './componentNames';
