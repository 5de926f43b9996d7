import type { Translate, TranslationKey } from '@/languages';

/** The pay components that have a name in every language, by the service's own name. */
const names: Partial<Record<string, TranslationKey>> = {
  Basic: 'fendra_app.current_salary_details.basic',
  HRA: 'fendra_app.current_salary_details.hra',
  'Children Education Allowance': 'fendra_app.current_salary_details.children_education_allowance',
  'Special Allowance': 'fendra_app.current_salary_details.special_allowance',
  'Other Allowance': 'fendra_app.current_salary_details.other_allowance',
  'Conveyance Allowance': 'fendra_app.current_salary_details.conveyance_allowance',
  'Food Allowance': 'fendra_app.current_salary_details.food_allowance',
  Incentive: 'fendra_app.current_salary_details.incentive',
  'Fuel Allowance': 'fendra_app.current_salary_details.fuel_allowance',
  'Leave Travel Allowance': 'fendra_app.current_salary_details.leave_travel_allowance',
  'Statutory  Bonus': 'fendra_app.current_salary_details.statutory_bonus', // sent with two blanks
  'Medical Allowance': 'fendra_app.current_salary_details.medical_allowance',
  Bonus: 'fendra_app.current_salary_details.bonus',
  'Vehicle Allowance': 'fendra_app.current_salary_details.vehicle_allowance',
  DA: 'fendra_app.current_salary_details.da',
  Commission: 'fendra_app.current_salary_details.commission',
};

/** The name of a pay component in the person's language. An unknown one keeps the service's name. */
export function renderTranslationContent(displayName: string, translate: Translate): string {
  const key = Object.hasOwn(names, displayName) ? names[displayName] : undefined;
  return key ? translate(key) : displayName;
}
