export { onPressHelpBanner, onPressHelpIcon } from './events';
export { MODULES } from './modules';
export type { Score, SupportTicket } from './types';
export { useHelpIcon, useOpenHelp } from './useOpenHelp';
