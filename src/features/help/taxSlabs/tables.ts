import type { HelpText } from '../catalogue/tables';

type Row = readonly [string, string, string];

/** Income band, rate and surcharge in per cent. The first rate and the last band have words of their own. */
const upTo50Lakh = [['₹15 lakh - ₹50 lakh', '30%', '0']] as const satisfies Row[];
const above50Lakh = [
  ['₹50 lakh - ₹1 crore', '30%', '10'],
  ['₹1 crore - ₹2 crore', '30%', '15'],
  ['₹2 crore - ₹5 crore', '30%', '25'],
] as const satisfies Row[];

export const topBand = { from: '₹5 crores', rate: '30%', surcharge: '37' } as const;

export const oldRegime = {
  exempted: '₹0 - ₹2.5 lakh',
  bands: [
    ['₹2.5 lakh - ₹5 lakh', '5%', '0'],
    ['₹5 lakh - ₹7.5 lakh', '10%', '0'],
    ['₹7.5 lakh - ₹10 lakh', '15%', '0'],
    ['₹10 lakh - ₹12.5 lakh', '20%', '0'],
    ['₹12.5 lakh - ₹15 lakh', '25%', '0'],
    ...upTo50Lakh,
    ...above50Lakh,
  ] satisfies Row[],
};

export const newRegime = {
  exempted: '₹0 - 3 lakh',
  bands: [
    ['₹3 lakh - ₹6 lakh', '5%', '0'],
    ['₹6 lakh - ₹9 lakh', '10%', '0'],
    ['₹9 lakh - ₹12 lakh', '15%', '0'],
    ['₹12 lakh - ₹15 lakh', '20%', '0'],
    ...upTo50Lakh,
    ...above50Lakh,
  ] satisfies Row[],
};

type Sum = readonly [label: HelpText, old: string, new: string];

const salary: Sum[] = [
  ['gross_income', '850000', '850000'],
  ['tax_on_employment', '2400', '0'],
  ['standard_deduction', '50000', '50000'],
];

/** The same income with investments and without, in rupees. */
export const withInvestments: Sum[] = [
  ...salary,
  ['hra_tax_slab', '100000', '0'],
  ['lta_tax_slab', '60000', '0'],
  ['exemption_eighty_c', '150000', '0'],
  ['exemption_eighty_d', '25000', '0'],
  ['taxable_income', '462600', '800000'],
  ['calculated_tax', '10630', '35000'],
  ['rebate', '10630', '0'],
  ['net_tax', '0', '36400'],
];

export const withoutInvestments: Sum[] = [
  ...salary,
  ['taxable_income', '797600', '800000'],
  ['calculated_tax', '59520', '35000'],
  ['rebate', '0', '0'],
  ['net_tax', '61901', '36400'],
];
