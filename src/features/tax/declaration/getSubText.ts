import { dayjs } from '@/services/dates';
import { suffixOf } from '@/services/dates/convertDate';

/** Such as "st". The day is taken in UTC. */
export const getSubText = (date: string): string => suffixOf(dayjs.utc(date).date());
