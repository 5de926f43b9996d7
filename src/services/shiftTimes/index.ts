export { getFormattedShiftTime, getSelectedShiftVal } from './clockTime';
export { filterAndSelectNearestShift, getInitialSiteAndshift } from './defaultShift';
export { isValidTimeForShift } from './markingWindow';
