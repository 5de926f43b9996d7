import type { DeclaredTaxItem } from '@/store/types';

type Amount = number | undefined;

/**
 * The item's present amount, and the declared one once that was decided on. Each kind of item has them in other fields.
 */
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
