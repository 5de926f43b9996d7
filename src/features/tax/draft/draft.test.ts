/*
 * Tests the way from a held record through edits to the body that is sent, along with the reading
 * of typed amounts and the faults that hold a save back. The helper edit applies a list of edits
 * in order to an empty draft, and body turns the outcome into the sent declaration. The held
 * records are written out in the service's shape, with approved and declared amounts kept
 * different where the choice between them matters.
 */
import { readAmount } from '@/services/formatters/amount';
import type { Declaration, Edit } from '@/store/types';
import { findFaults, warnings } from './checks';
import { editDraft, emptyDraft, shownIn, toBody } from './draft';

/**
 * No test compares it, because body returns only the declaration part.
 */
const year = '2026-2027';
const edit = (held: Declaration, ...edits: Edit[]) => edits.reduce((draft, each) => editDraft(draft, held, each), emptyDraft(year));
const body = (held: Declaration, ...edits: Edit[]) => toBody(edit(held, ...edits), year).declaration;

// Commas may group digits the Indian or the western way, but "1,5" is no grouping. Devanagari and
// Bengali digits count as digits, and 400 nines exceed the largest number JavaScript can hold, so
// they give undefined and not Infinity.
test.each([
  ['', 0],
  [' ', 0],
  ['1500.50', 1500.5],
  ['1500.', 1500],
  ['.5', 0.5],
  ['-20', -20],
  ['1,50,000', 150000],
  ['150,000.25', 150000.25],
  ['१,५०,०००.৫', 150000.5],
  ['1500,50', undefined],
  ['1,5', undefined],
  [',', undefined],
  ['.', undefined],
  ['-', undefined],
  ['12a', undefined],
  ['0x10', undefined],
  ['1e5', undefined],
  ['9'.repeat(400), undefined],
])('%j stands for %j', (typed, amount) => expect(readAmount(typed)).toBe(amount));

/**
 * What a record without a rent turns into: 0 for the amount and "" for the rest.
 */
const noRent = { address: '', isMetro: '', monthlyRental: 0, landLordName: '', landLordPan: '', fromMonth: '', toMonth: '' };

test('an edit sends its section whole, and no other', () => {
  // The edits below touch the exemptions and the 80C group. OTHER_EXEMPTIONS and PPF therefore go
  // along with their held values, while the other income of 7 stays out.
  const held: Declaration = {
    exemptions: [{ internalName: 'OTHER_EXEMPTIONS', value: 2000 }],
    deductions: [
      { internalName: '80C', categories: [{ internalName: 'LIFE_INSURANCE_PREMIUM', value: 1000 }, { internalName: 'PPF', value: 3000 }] },
    ],
    otherIncomes: [{ internalName: 'INCOME_FROM_OTHER_SOURCES', value: 7 }],
  };
  const edits: Edit[] = [
    { type: 'LTA', value: '12,000' },
    { type: 'deduction80C', field: 'LIFE_INSURANCE_PREMIUM', value: '5000' },
  ];
  expect(body(held, ...edits)).toEqual({
    HRA: { meta: noRent },
    LTA: { value: 12000 },
    OTHER_EXEMPTIONS: { value: 2000 },
    LIFE_INSURANCE_PREMIUM: { value: 5000 },
    PPF: { value: 3000 },
  });
  expect(body(held)).toEqual({});
});

test('where two sections have an item of one name, that of the other deductions is sent', () => {
  // toBody spreads the other deductions after the 80C ones, so 2 replaces 1 although it was edited
  // first.
  const declare = (type: 'otherDeductions' | 'deduction80C', value: string): Edit => ({ type, field: 'OTHER_DEDUCTIONS', value });
  expect(body({}, declare('otherDeductions', '2'), declare('deduction80C', '1'))).toEqual({ OTHER_DEDUCTIONS: { value: 2 } });
  expect(body({}, declare('deduction80C', '1'))).toEqual({ OTHER_DEDUCTIONS: { value: 1 } });
});

// The columns are the status, the expected investments, the rent and PF. A missing status gives
// the same as PENDING, since editDraft copies a section that way.
test.each([
  ['APPROVED', { PPF: { value: 5000 } }, 10000, 900],
  ['PENDING', { PPF: { value: 4000 } }, 9000, 800],
  [undefined, { PPF: { value: 4000 } }, 9000, 800],
])('under the status %s the declared amounts are sent again, not the approved ones', (status, investments, rent, PF) => {
  // The start is 20:00 UTC on 1 April, which is already 2 April at UTC+5:30; the day expected
  // below is 2026-04-02.
  const held: Declaration = {
    exemptionStatus: status,
    deductions80cStatus: status,
    previousIncomesStatus: status,
    exemptions: [{ internalName: 'HRA', metaData: [{ monthlyRental: 9000, declaredmonthlyRental: 10000, isMetro: false }] }],
    deductions: [{ internalName: '80C', categories: [{ internalName: 'PPF', value: 4000, declaredAmount: 5000 }] }],
    previousIncomes: [{ startDate: '2026-04-01T20:00:00.000Z', PF: 800, declaredPF: 900 }],
  };
  // Each edit touches a field other than the amounts compared, so that its section enters the
  // draft with the held amounts intact.
  const sent = body(
    held,
    { type: 'deduction80C', field: 'ELSS', value: '' },
    { type: 'HRA', field: 'address', value: '101' },
    { type: 'previousIncomes', field: 'TDS', value: '5' },
  );
  expect(sent).toMatchObject({
    ...investments,
    ELSS: { value: 0 },
    HRA: { meta: { monthlyRental: rent, isMetro: false, address: '101' } },
    previousIncomes: [{ startDate: '2026-04-02', endDate: '', PF, TDS: 5 }],
  });
  // toMatchObject ignores surplus fields, so the absence of this one needs its own check.
  expect(sent.HRA?.meta).not.toHaveProperty('declaredmonthlyRental');
});

test('odd records show as empty ones', () => {
  const odd = { exemptions: [null, { internalName: 'HRA' }], deductions: 'none', otherIncomes: null, previousIncomes: [null] };
  expect(shownIn('exemptions', emptyDraft(year), odd as never).HRA.meta).toEqual(noRent);
  expect(shownIn('deduction80C', emptyDraft(year), odd as never)).toEqual({});
  expect(findFaults(emptyDraft(year), odd as never)).toEqual([]);
});

describe('what holds a save back', () => {
  // Equal months and a tax number in small letters are both valid, so this rent has no faults.
  const rent = { ...noRent, address: '1 Lake Road', isMetro: false, landLordName: 'Suresh', landLordPan: 'abcde1234f', fromMonth: '2026-06', toMonth: '2026-06' };
  const job = { startDate: '2026-04-10', endDate: '2026-04-10', employerName: 'Orchid' };
  const held = (home: object = rent, income: object = job) =>
    ({ exemptions: [{ internalName: 'HRA', metaData: [home] }], previousIncomes: [income] }) as Declaration;
  // A valid edit that serves to bring the exemptions into the draft, which makes the rent's
  // details required.
  const lta: Edit = { type: 'LTA', value: '1' };

  test.each<[string, Declaration, Edit[], string, string[]]>([
    ['an amount that is no number', {}, [{ type: 'otherIncomes', field: 'INCOME_FROM_OTHER_SOURCES', value: '12a' }], 'otherIncomes', ['Income from other sources']],
    ['a rent that is no number', held(), [{ type: 'HRA', field: 'monthlyRental', value: 'x' }], 'exemptions', ['monthly rental']],
    ['a wrong tax number, also without an edit', held({ ...rent, landLordPan: 'ABCDE12345' }), [], 'exemptions', [warnings.pan]],
    ['months the wrong way round', held({ ...rent, toMonth: '2026-05' }), [], 'exemptions', [warnings.months]],
    ['dates the wrong way round', held(rent, { ...job, endDate: '2026-04-09' }), [], 'previousIncomes', [warnings.dates]],
    ['a rent without its details', {}, [lta], 'exemptions', ['Address', 'is metro', 'Landlord name', 'Landlord pan', 'From month', 'To month']],
    ['a job without its dates', {}, [{ type: 'previousIncomes', field: 'PF', value: '1' }], 'previousIncomes', ['Start date', 'End date', 'Employer name']],
  ])('%s', (_, record, edits, section, texts) => {
    // Comparing the whole list also proves that no other section reports a fault.
    expect(findFaults(edit(record, ...edits), record)).toEqual([{ section, texts }]);
  });

  test('nothing, when all is there', () => {
    expect(findFaults(edit(held(), lta, { type: 'previousIncomes', field: 'PF', value: '' }), held())).toEqual([]);
    expect(findFaults(emptyDraft(year), held({}, {}))).toEqual([]);
  });
});
