import type { DeclaredTaxItem } from '@/store/types';

type Amount = number | undefined;

/** Under each kind of item: the amount that is current, and what was declared once that was decided on. */
function amountsOf(item: DeclaredTaxItem): [current: Amount, declared: Amount] {
  if (item.internalName === 'HRA') {
    const { monthlyRental, declaredmonthlyRental } = item.metaData?.[0] ?? {};
    return [monthlyRental, declaredmonthlyRental];
  }
  if (item.sectionName === 'previousIncomes') return [item.netTaxableIncome, item.declaredNetTaxableIncome];
  return [item.value, item.declaredAmount];
}

export function renderDeclaredAmount(item: DeclaredTaxItem): Amount {
  const [current, declared] = amountsOf(item);
  return item.status === 'PENDING' ? current : declared;
}

export const renderApprovedAmount = (item: DeclaredTaxItem): Amount => amountsOf(item)[0];
