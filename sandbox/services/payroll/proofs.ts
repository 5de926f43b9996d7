/*
 * Answers two payroll calls: one lists what an employee has declared for a year with addresses of
 * the proofs, the other stores uploaded files as proofs. Both flatten the declaration through
 * declaredItems, so a file is accepted only under an internalName that the list would show. They
 * meet in world.organisation.proofs, where a record carries the key of its declaration and the
 * name of its item.
 */
import type { DeclaredTaxItem, PreviousIncomeRecord, TaxItem } from '../../../src/store/types';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import type { TaxDeclaration } from '../../organisation/declarations';
import { signedFileAddress } from '../signedFiles';
import { declarationOf, keyOf } from './declarations';

type Declared = Omit<DeclaredTaxItem, 'id' | 'fileURI'>;

const exemptionNames: Record<string, string> = { HRA: 'House Rent Allowance', LTA: 'Leave Travel Allowance' };

/** "LIFE_INSURANCE_PREMIUM" as "Life insurance premium". Short names are abbreviations. */
const wordsOf = (name: string) =>
  name.length < 5 ? name : name[0] + name.slice(1).replaceAll('_', ' ').toLowerCase();

function declaredItems({ declaration }: TaxDeclaration): Declared[] {
  const [investments, others] = declaration.deductions;
  // An item stays if it has a non-zero value or declared amount, or has the metaData key at all,
  // even beside zeros. So { declaredAmount: 5000 } is kept and gets value 0, while { value: 0 }
  // alone is dropped.
  const section = (sectionName: string, sectionDisplayName: string, status: string, items: TaxItem[] = []) =>
    items
      .filter((item) => item.value || item.declaredAmount || 'metaData' in item)
      .map((item): Declared => ({
        ...item,
        sectionName,
        sectionDisplayName,
        status,
        displayName: exemptionNames[item.internalName] ?? wordsOf(item.internalName),
        value: item.value ?? 0,
        declaredAmount: item.declaredAmount ?? 0,
      }));
  // Previous incomes all get the same internalName, so a proof uploaded under it is listed with
  // each of them.
  const fromEmployer = (income: PreviousIncomeRecord): Declared => ({
    ...income,
    internalName: 'PREVIOUS_INCOMES',
    displayName: income.employerName ?? '',
    sectionName: 'previousIncomes',
    sectionDisplayName: 'Previous employer',
    status: declaration.previousIncomesStatus,
  });
  return [
    ...section('exemptions', 'Exemptions', declaration.exemptionStatus, declaration.exemptions),
    ...section('otherIncomes', 'Other Income', declaration.otherIncomesStatus, declaration.otherIncomes),
    ...section('deductions', '80C', declaration.deductions80cStatus, investments.categories),
    ...section('deductions', 'Other Deductions', declaration.otherDeductionsStatus, others.categories),
    ...declaration.previousIncomes.map(fromEmployer),
  ];
}

/** Both groups of deductions have an item of the same name: they share its proofs. */
export const proofRoutes: Record<string, Answer> = {
  'GET /v1/investment-declarations/declared-taxes/{year}': (call, world, me) => {
    const key = keyOf(call, me);
    const addressesOf = (name: string) =>
      world.organisation.proofs.flatMap((proof, index) => {
        // The index counts through the whole unfiltered array, because the signed file route finds
        // a proof by that position. Removing or reordering proofs would make addresses already
        // handed out lead to other files.
        if (proof.declaration !== key || proof.item !== name) return [];
        return [{ signedUrl: signedFileAddress(call, `proofs/${index}/${encodeURIComponent(proof.name)}`) }];
      });
    const declaration = world.organisation.declarations.get(key);
    const items = declaration ? declaredItems(declaration) : [];
    return {
      declaration: items.map((item) => ({
        ...item,
        id: `${item.sectionDisplayName} ${item.internalName}`,
        fileURI: addressesOf(item.internalName),
      })),
    };
  },

  'POST /v1/investment-declarations/bulk-file-upload/{year}': (call: Call, world, me) => {
    const files = Object.entries(call.form().files);
    const known = declaredItems(declarationOf(call, world, me)).map(({ internalName }) => internalName);
    // Names are checked before anything is stored, so one unknown item refuses the whole upload,
    // as does a form without files.
    if (!files.length || files.some(([item]) => !known.includes(item))) throw new Refusal(400, 'A proof belongs to a declared item');
    world.organisation.proofs.push(...files.map(([item, file]) => ({ ...file, item, declaration: keyOf(call, me) })));
    return {};
  },
};
