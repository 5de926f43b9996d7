export { onPressHelpBanner, onPressHelpIcon } from './events';
export { MODULES } from './modules';
export { useOpenHelp } from './useOpenHelp';
