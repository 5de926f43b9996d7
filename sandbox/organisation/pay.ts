/** What everybody earns and pays in a month, in rupees. */
export const monthlyPay = {
  earnings: [
    { internalName: 'BASIC', displayName: 'Basic', value: 15000 },
    { internalName: 'HRA', displayName: 'HRA', value: 6000 },
    { internalName: 'SPECIAL_ALLOWANCE', displayName: 'Special Allowance', value: 3500 },
  ],
  deductions: [
    { internalName: 'EMP_PF', displayName: 'PF (Employee Contribution)', value: 1800 },
    { internalName: 'PT', displayName: 'PT', value: 200 },
  ],
};

/**
 * Adds up the values of a list such as the earnings, 15000 + 6000 + 3500 = 24500, or the
 * deductions, 1800 + 200 = 2000; an empty list gives 0.
 */
export const sumOf = (items: readonly { value: number }[]) => items.reduce((sum, { value }) => sum + value, 0);
