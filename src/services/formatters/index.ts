export { convertSecondToHourAndMinutes, convertSecondToHourAndMinutesAndSeconds } from './durations';
export { convertNumberToEnglish, currencyFormat, formatNumber } from './numbers';
export { getWeekDates } from './weekDates';
