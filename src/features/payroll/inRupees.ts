import { currencyFormat } from '@/services/formatters';

/** Such as "₹ 2,94,000", kept on one line; a missing amount is 0. */
export const inRupees = (amount?: number) => `₹\u00a0${currencyFormat(amount) ?? 0}`;
