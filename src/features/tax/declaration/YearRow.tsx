import { useState } from 'react';
import { PeriodRow } from '@/features/payroll';
import { useTranslate } from '@/languages';
import { getLast10FinancialYears, type FinancialYear } from '../financialYears';

/** The financial year that the page shows, to be chosen from the last ten. */
export function YearRow({ year, onSelect }: { year: FinancialYear; onSelect: (year: FinancialYear) => void }) {
  const translate = useTranslate();
  const [years] = useState(() => getLast10FinancialYears());
  return (
    <PeriodRow
      title={translate('fendra_app.tax_declaration.select_financial_year')}
      hint={translate('fendra_app.tax_declaration.to_view_tax_declaration')}
      periods={years}
      selected={year}
      onSelect={onSelect}
    />
  );
}
