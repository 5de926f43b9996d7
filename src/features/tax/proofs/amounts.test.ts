import type { DeclaredTaxItem } from '@/store/types';
import { renderApprovedAmount, renderDeclaredAmount } from './amounts';

const rent = { internalName: 'HRA', metaData: [{ monthlyRental: 1, declaredmonthlyRental: 2 }] };
const employer = { internalName: 'x', sectionName: 'previousIncomes', netTaxableIncome: 1, declaredNetTaxableIncome: 2, value: 9 };
const plain = { internalName: 'PPF', value: 1, declaredAmount: 2 };

test.each([rent, employer, plain])('$internalName: what was declared stays beside what was decided', (fields) => {
  const item = (status: string) => ({ ...fields, status }) as DeclaredTaxItem;
  expect(['PENDING', 'APPROVED', 'REJECTED'].map((status) => renderDeclaredAmount(item(status)))).toEqual([1, 2, 2]);
  expect(renderApprovedAmount(item('APPROVED'))).toBe(1);
});

test('a rent without its details shows no amount', () => {
  expect(renderDeclaredAmount({ internalName: 'HRA', status: 'PENDING' } as DeclaredTaxItem)).toBeUndefined();
});
