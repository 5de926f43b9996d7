export { cut } from './cut';
export { convertSecondToHourAndMinutes, convertSecondToHourAndMinutesAndSeconds } from './durations';
export { convertNumberToEnglish, currencyFormat, formatNumber } from './numbers';
export { twoDigits } from './twoDigits';
export { getWeekDates } from './weekDates';
