export { clockText, getFormattedShiftTime, getSelectedShiftVal } from './clockTime';
export { isDayOff } from './daysOff';
export { filterAndSelectNearestShift, getInitialSiteAndshift } from './defaultShift';
export { isValidTimeForShift, usualTolerance } from './markingWindow';
