/*
 * Serves the caller's insurance plans, short in the list and in full one by one. Both routes work
 * out the plans from the employee and the current day of the sandbox clock, so moving the clock
 * can change them. The full form contains the short one and adds the insured members, their cards
 * and a snapshot of the plan.
 */
import type { InsurancePlanRecord } from '../../src/store/types';
import type { Call } from '../http/call';
import { Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { dayOf } from '../organisation/days';
import { plansOf, type Plan } from '../organisation/insurance';
import type { Employee } from '../organisation/types';
import { plainFileAddress } from './signedFiles';

/**
 * The plan's own id stays beside the prefixed one: 7 gives an _id of "plan-7". The single route
 * expects the prefixed form.
 */
const shortForm = ({ id, name, insuranceType, provider, config, expirationDate }: Plan): InsurancePlanRecord => ({
  _id: `plan-${id}`, id, name, insuranceType, provider, config, expirationDate,
});

function fullForm(call: Call, { uuid }: Employee, plan: Plan): InsurancePlanRecord {
  const { name, insuranceType, policyNumber, provider, config, features } = plan;
  // Keyed by a member's kind of card. Documents are named after the member, pictures after the
  // employee.
  const cards = {
    // Spaces are encoded by hand for the address: "Health card 12.pdf" becomes
    // "Health%20card%2012.pdf".
    document: (id: string) => ({ healthCard: plainFileAddress(call, `Health card ${id}.pdf`.replaceAll(' ', '%20')) }),
    picture: () => ({ healthCardImage: plainFileAddress(call, `cards/${uuid}.jpg`) }),
  };
  // For a member without a card the spread adds nothing. The card kind itself is taken out and
  // does not reach the answer.
  return {
    ...shortForm(plan),
    insured: plan.insured.map(({ card, ...member }) => ({ ...member, ...(card && cards[card](member.id)) })),
    planSnapshot: {
      name, insuranceType, policyNumber, provider, config, features,
      cashlessHospital: { link: `http://${call.headers.host}${pathOf('PLATFORM_BASE_URL')}/hospitals` },
      claimDetails: { link: `http://${call.headers.host}${pathOf('PLATFORM_BASE_URL')}/claims`, phoneNumber: '18000000042' },
    },
  };
}

export const insurance: Service = {
  at: pathOf('BASE_INSURANCE_URL'),
  access: 'bearer',
  routes: {
    'GET /v1/insurance-plans': (_call, { clock }, me) => plansOf(me, dayOf(clock.now())).map(shortForm),

    'GET /v1/insurance-plans/{planId}': (call, { clock }, me) => {
      // The search covers only the caller's plans, so an id outside them gets 404.
      const plan = plansOf(me, dayOf(clock.now())).find(({ id }) => `plan-${id}` === call.params.planId);
      if (!plan) throw new Refusal(404, 'There is no such plan');
      return fullForm(call, me, plan);
    },
  },
};
