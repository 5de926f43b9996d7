/** The financial year that holds the day, from 1 April to 31 March, such as "2024-2025". */
export function getCurrentFinancialYear(today = new Date()) {
  const start = today.getMonth() < 3 ? today.getFullYear() - 1 : today.getFullYear();
  const year = `${start}-${start + 1}`;
  return { label: year, value: year };
}
