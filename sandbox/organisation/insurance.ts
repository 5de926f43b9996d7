/*
 * Works out the insurance plans of an employee from the personal record and the current day. Each
 * plan starts from common defaults, and what sets it apart is laid over them. The employee is
 * insured in all of them, the family only in the health plan.
 */
import type { InsuranceKind, InsuredMember, PlanFeature, PlanSnapshot } from '../../src/store/types';
import { addDays, type Day } from './days';
import type { Employee } from './types';

/**
 * `card` says in which form a member's card exists; the father below has none.
 */
export type Plan = PlanSnapshot & { id: string; expirationDate: Day; insured: (InsuredMember & { card?: 'document' | 'picture' })[] };

const feature = (internalName: string, displayName: string, value: string, topFeature = false): PlanFeature => ({
  id: internalName,
  internalName,
  displayName,
  value,
  details: [`${displayName}: ${value}`, 'Ask the helpline for what is left out.'],
  topFeature,
});

const healthFeatures = [
  feature('room-rent', 'Room rent', '₹ 5,000 a day', true),
  feature('maternity', 'Maternity', '₹ 50,000'),
  feature('ambulance', 'Ambulance', '₹ 2,000', true),
  feature('co-pay', 'Co-pay', '10 %'),
  feature('health-check', 'Health check', 'once a year'),
];

/** Three plans for everybody who works for a client. The accident cover runs out soon. */
export function plansOf({ uuid, firstName, lastName, gender, deployedTo }: Employee, today: Day): Plan[] {
  // Nobody without a client gets plans, and the caller receives an empty list.
  if (!deployedTo.length) return [];
  // `_id` contains the employee and so differs between people, while `id` is the same word for
  // everybody.
  const self: Plan['insured'][number] = {
    _id: `${uuid}-self`, id: 'self', firstName, lastName, relation: 'SELF', gender, dob: '1994-08-15', card: 'document',
  };
  const child: Plan['insured'][number] = {
    _id: `${uuid}-child`, id: 'child', firstName: 'Mira', lastName, relation: 'DAUGHTER', gender: 'FEMALE', dob: '2019-02-10', card: 'picture',
  };
  const father: Plan['insured'][number] = {
    _id: `${uuid}-father`, id: 'father', firstName: 'Dev', middleName: 'Anand', lastName, relation: 'FATHER', gender: 'MALE', dob: '1961-11-30',
  };
  // `rest` is spread last and replaces defaults as a whole: the accident plan passes nothing and
  // keeps the provider "orchid", no features and the employee alone. The policy number takes its
  // letter from the kind, so "health_cover" gives "H-2027-0042" for every employee.
  const plan = (insuranceType: InsuranceKind, name: string, sumInsured: number, days: number, rest: Partial<Plan>): Plan => ({
    id: insuranceType,
    name,
    insuranceType,
    policyNumber: `${insuranceType.slice(0, 1).toUpperCase()}-2027-0042`,
    provider: { name: 'orchid' },
    config: { sumInsured },
    expirationDate: addDays(today, days),
    features: [],
    insured: [self],
    ...rest,
  });
  // The terms count from the day passed in, so the end of the accident cover stays 20 days ahead
  // of it.
  return [
    plan('health_cover', 'Health plan', 350000, 240, {
      provider: { name: 'acko' }, features: healthFeatures, insured: [self, child, father],
    }),
    plan('life_cover', 'Life plan', 1000000, 300, { features: [feature('life', 'Life cover', 'worldwide', true)] }),
    plan('accident_cover', 'Accident plan', 200000, 20, {}),
  ];
}
