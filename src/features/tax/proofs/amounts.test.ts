/*
 * Checks which amount is shown for each kind of item and status, with 1 as the present amount and
 * 2 as the declared one throughout.
 */
import type { DeclaredTaxItem } from '@/store/types';
import { renderApprovedAmount, renderDeclaredAmount } from './amounts';

const item = (fields: Partial<DeclaredTaxItem>): DeclaredTaxItem => ({
  id: '1', internalName: 'PPF', displayName: '', sectionName: '', sectionDisplayName: '', status: 'PENDING',
  ...fields,
});
const rent = { internalName: 'HRA', metaData: [{ monthlyRental: 1, declaredmonthlyRental: 2 }] };
/**
 * The 9 in value must not show up: it would if the item fell through to the plain fields.
 */
const employer = { internalName: 'x', sectionName: 'previousIncomes', netTaxableIncome: 1, declaredNetTaxableIncome: 2, value: 9 };
const plain = { internalName: 'PPF', value: 1, declaredAmount: 2 };

// PENDING gives the present 1, both decided statuses give the declared 2.
test.each([rent, employer, plain])('$internalName: what was declared stays beside what was decided', (fields) => {
  expect(['PENDING', 'APPROVED', 'REJECTED'].map((status) => renderDeclaredAmount(item({ ...fields, status })))).toEqual([1, 2, 2]);
  expect(renderApprovedAmount(item({ ...fields, status: 'APPROVED' }))).toBe(1);
});

test('a rent without its details shows no amount', () => {
  expect(renderDeclaredAmount(item({ internalName: 'HRA' }))).toBeUndefined();
});
