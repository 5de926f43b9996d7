/*
 * Reads and changes the tax declarations, held per employee and financial year in
 * organisation.declarations. A PUT either saves amounts or chooses the regime. Saving needs a
 * declaration to exist, and choosing a regime is what creates one, so that comes first. Amounts
 * are sorted into their groups by name and written into the stored object. Where a group is
 * approved, the approved figure stays and the new one goes into a separate declared field.
 */
import { Deductions80CDisplay, OtherDeductionsDisplay, OtherIncomeDisplay } from '../../../src/features/tax/items';
import type { PreviousIncome, Regime, Rent, TaxItem } from '../../../src/store/types';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { dayOf } from '../../organisation/days';
import { declarationKey, financialYearOf, newDeclaration, type TaxDeclaration } from '../../organisation/declarations';
import type { Employee } from '../../organisation/types';
import type { World } from '../../world';

/** The year named in the path must be one, so that a mistake doesn't look like a year without a declaration. */
export function keyOf({ params: { year } }: Call, { uuid }: Employee) {
  // "2026-2027" passes. "2026-27" fails because 27 isn't 2027, and "2026" fails because the second
  // part is missing.
  const [first, second] = year.split('-').map(Number);
  if (second !== first + 1) throw new Refusal(400, `"${year}" is no financial year`);
  return declarationKey(uuid, year);
}

/**
 * Returns the stored object and not a copy, which is what lets save change it in place.
 */
export function declarationOf(call: Call, { organisation }: World, me: Employee): TaxDeclaration {
  const found = organisation.declarations.get(keyOf(call, me));
  if (!found) throw new Refusal(404, 'There is no declaration for this year', { errorType: 'tax.declaration.does.not.exist' });
  return found;
}

type Amounts = Record<string, { value: number | null }>;
type Saved = TaxDeclaration['declaration'];
type Sent = Amounts & { HRA?: { meta: Rent }; previousIncomes?: PreviousIncome[] };

/**
 * Makes PF into declaredPF and netTaxableIncome into declaredNetTaxableIncome.
 */
const declaredName = (name: string) => `declared${name[0].toUpperCase()}${name.slice(1)}`;

/** An approved amount stays beside what is declared anew. */
function setAmounts(items: TaxItem[], status: string, sent: Amounts) {
  for (const [internalName, amount] of Object.entries(sent)) {
    const item = itemOf(items, internalName);
    // With 500 approved and 800 sent, value stays 500 and declaredAmount becomes 800. Before
    // approval, value itself becomes 800. A null counts as 0.
    item[status === 'APPROVED' ? 'declaredAmount' : 'value'] = amount.value ?? 0;
  }
}

/** Added when the declaration doesn't hold it yet. */
function itemOf<Item extends TaxItem>(items: Item[], internalName: string): Item {
  const held = items.find((item) => item.internalName === internalName);
  // The new item goes into the list that was passed in, so it becomes part of the declaration. It
  // has nothing but its name until the caller fills it.
  if (!held) items.push({ internalName } as Item);
  return held ?? items.at(-1)!;
}

function setRent({ exemptions, exemptionStatus }: Saved, rent: Rent) {
  const item = itemOf(exemptions, 'HRA');
  // Has to be read before metaData is replaced below. It is 0 when no rent was held.
  const approved = item.metaData?.[0]?.monthlyRental ?? 0;
  const isApproved = exemptionStatus === 'APPROVED';
  // With 10000 approved and 12000 sent, monthlyRental stays 10000 and declaredmonthlyRental is
  // 12000. The other rent details are taken from what was sent in either case.
  item.metaData = [isApproved ? { ...rent, monthlyRental: approved, declaredmonthlyRental: rent.monthlyRental } : rent];
}

function setPreviousIncome(saved: Saved, [income]: PreviousIncome[]) {
  const { previousIncomes: [held], previousIncomesStatus } = saved;
  const amounts = ['netTaxableIncome', 'PF', 'PT', 'TDS', 'ESI'] as const;
  // Two pairs for each amount, the held one under its own name and the sent one under its declared
  // name. A held TDS of 1000 and a sent one of 1500 give TDS 1000 and declaredTDS 1500.
  const approved = amounts.flatMap((name) => [[name, held?.[name] ?? 0], [declaredName(name), income[name]]]);
  // The approved pairs are spread last so that they win over the sent amounts. The list always
  // ends up with one entry.
  saved.previousIncomes = [{ ...income, ...(previousIncomesStatus === 'APPROVED' && Object.fromEntries(approved)) }];
}

/** Changes what was sent and nothing else. */
function save(saved: Saved, { HRA, previousIncomes, ...amounts }: Sent) {
  // Picks the sent amounts with these names. A name that belongs to no group is passed over
  // silently.
  const amountsOf = (names: string[]) => Object.fromEntries(Object.entries(amounts).filter(([name]) => names.includes(name)));
  const ofTable = (items: { name: string }[]) => amountsOf(items.map(({ name }) => name));
  // Sent alone, OTHER_DEDUCTIONS ends up among the 80C investments; sent with another name of the
  // second table, it stays with the others. This is settled before the first write, or it could
  // land in both.
  const investments = ofTable(Deductions80CDisplay);
  const others = ofTable(OtherDeductionsDisplay);
  // Names an item of both groups. The one is meant of which other names were sent too.
  delete (Object.keys(others).length > 1 ? investments : others).OTHER_DEDUCTIONS;

  // Counts on both groups being in the declaration already; unlike single items, a missing group
  // isn't added.
  const categoriesOf = (group: string) => saved.deductions.find(({ internalName }) => internalName === group)!.categories!;
  setAmounts(saved.exemptions, saved.exemptionStatus, amountsOf(['LTA', 'OTHER_EXEMPTIONS']));
  setAmounts(saved.otherIncomes, saved.otherIncomesStatus, ofTable(OtherIncomeDisplay));
  setAmounts(categoriesOf('80C'), saved.deductions80cStatus, investments);
  setAmounts(categoriesOf('OTHER_DEDUCTIONS'), saved.otherDeductionsStatus, others);
  if (HRA) setRent(saved, HRA.meta);
  // An empty list changes nothing, so it can't be used to remove an income.
  if (previousIncomes?.length) setPreviousIncome(saved, previousIncomes);
}

function chooseRegime(call: Call, { organisation }: World, me: Employee, regime: Regime) {
  // For an existing declaration just the name of the chosen regime is taken from this, so
  // switching keeps the amounts entered so far.
  const chosen = newDeclaration(regime);
  const held = organisation.declarations.get(keyOf(call, me));
  organisation.declarations.set(keyOf(call, me), held ? { ...held, selectedRegimeName: chosen.selectedRegimeName } : chosen);
}

export const declarationRoutes: Record<string, Answer> = {
  /** The old regime can be declared all through the financial year. */
  'GET /v1/investment-declarations/eligibility': (_call, { clock }) => {
    // For 2026-2027 the window runs from 1 April 2026 to 31 March 2027.
    const [first, last] = financialYearOf(dayOf(clock.now())).split('-');
    return { enabled: true, status: 'OPEN', startDate: `${first}-04-01`, endDate: `${last}-03-31`, nextDate: `${last}-04-01` };
  },

  'GET /v1/investment-declarations/{year}': declarationOf,

  'PUT /v1/investment-declarations/{year}': (call, world, me) => {
    const { taxRegime, financialYear, declaration } = call.json<{ taxRegime?: Regime; financialYear?: string; declaration?: Sent }>();
    if (financialYear !== call.params.year) throw new Refusal(400, 'The declaration is for another year');
    // When both are sent the declaration wins and the regime is ignored.
    if (declaration) save(declarationOf(call, world, me).declaration, declaration);
    else if (taxRegime) chooseRegime(call, world, me, taxRegime);
    else throw new Refusal(400, 'taxRegime is needed');
    return {};
  },
};
