import { listIn } from '@/services/requests';
import type { PayItem } from '@/store/types';

/** The components that come first on every payslip. The others follow in the service's order. */
const earnings = ['BASIC', 'HRA', 'DA', 'BONUS', 'SPECIAL_ALLOWANCE'];
const deductions = ['EMP_PF', 'EMP_ESIC', 'EMP_LWF', 'PT', 'TDS'];

const sorter = (first: readonly string[]) => {
  const rankOf = ({ internalName }: PayItem) => (first.includes(internalName) ? first.indexOf(internalName) : first.length);
  return (items?: readonly PayItem[]) => listIn(items).sort((one, other) => rankOf(one) - rankOf(other));
};

export const sortEarningComponents = sorter(earnings);
export const sortDeductionComponents = sorter(deductions);
