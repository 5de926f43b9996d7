/*
 * Draws three sections of the declaration from one component, each described by a form constant
 * with its items, its words for limits and its layout. When editing is allowed each item becomes
 * an amount field, otherwise a label with its value. The field's value comes from useSection,
 * while limits, approved sums and read-only values come from the held declaration.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate, type Translate, type TranslationKey } from '@/languages';
import { currencyFormat } from '@/services/formatters';
import { colors, size } from '@/ui/theme';
import { isApproved, itemsOf } from '../../draft/sections';
import { Deductions80CDisplay, OtherDeductionsDisplay, OtherIncomeDisplay, type DeclarableItem } from '../../items';
import { DeclaredAmount } from '../fields/DeclaredAmount';
import { Details, type Detail } from '../fields/Details';
import { useSection, type SectionProps } from './useSection';

interface AmountForm {
  section: 'otherIncomes' | 'deduction80C' | 'otherDeductions';
  items: readonly DeclarableItem[];
  /** The words around an item's limit, and those for none. */
  limit?: { before: TranslationKey; after?: TranslationKey; none: TranslationKey };
  /** Shows amounts that can only be read in a row each, with 0 for a missing one. */
  isList?: boolean;
  /**
   * Puts each item on a white strip over a coloured ground; the gaps between strips then replace
   * the margin under each amount.
   */
  hasStrips?: boolean;
}

const investments: AmountForm = { section: 'deduction80C', items: Deductions80CDisplay };

const deductions: AmountForm = {
  section: 'otherDeductions',
  items: OtherDeductionsDisplay,
  limit: { before: 'fendra_app.other_deductions.allowed_declared', none: 'fendra_app.other_deductions.no_limit' },
  isList: true,
};

const incomes: AmountForm = {
  section: 'otherIncomes',
  items: OtherIncomeDisplay,
  limit: {
    before: 'fendra_app.other_income.qualified_amount',
    after: 'fendra_app.other_income.inr',
    none: 'fendra_app.other_income.no_limit',
  },
  isList: true,
  hasStrips: true,
};

/**
 * A maxValue of -1 stands for no limit. With a limit of 5000 the result is the words before, the
 * formatted 5000 and the words after, if the form has any, as in " ( before 5,000 after )".
 * Without limit words or a numeric maxValue it is empty, so it can be appended to any title.
 * filter drops a missing "after", which would otherwise leave an extra space.
 */
function limitText({ limit }: AmountForm, maxValue: number | null | undefined, translate: Translate): string {
  if (!limit || typeof maxValue !== 'number') return '';
  const words =
    maxValue === -1
      ? [translate(limit.none)]
      : [translate(limit.before), currencyFormat(maxValue), limit.after && translate(limit.after)].filter(Boolean);
  return ` ( ${words.join(' ')} )`;
}

/** A section that is a plain list of amounts. */
function AmountSection({ form, held, canEditDeclaration }: SectionProps & { form: AmountForm }) {
  const translate = useTranslate();
  const shown = useSection(form.section, held);
  const items = itemsOf(form.section, held);
  const hasApproved = isApproved(form.section, held);
  // The editable form uses the fixed caption, the read-only one the translated label; the limit
  // follows either.
  const titleOf = ({ name, caption, label }: DeclarableItem) =>
    (canEditDeclaration ? caption : translate(label)) + limitText(form, items[name]?.maxValue, translate);

  const detailOf = (item: DeclarableItem): Detail => {
    const value = items[item.name]?.value;
    // In a list a missing value reads 0. Without isList it stays undefined and Details writes
    // "--", as it does for null in both cases.
    return { label: titleOf(item), value: value === undefined && form.isList ? 0 : value, isWide: form.isList };
  };
  // No object or closure is made for the props here, so the memo of DeclaredAmount can skip
  // amounts that did not change. As approvedVal, false hides the approved box, while a held item
  // without a value shows 0.
  const amountOf = (item: DeclarableItem) => (
    <DeclaredAmount
      key={item.name}
      title={titleOf(item)}
      isAddMargin={!form.hasStrips}
      type={form.section}
      field={item.name}
      declaredVal={shown[item.name]?.value ?? 0}
      approvedVal={hasApproved && (items[item.name]?.value ?? 0)}
    />
  );
  // Without strips the read-only items share one Details grid, two to a row unless isList makes
  // them wide. With strips each item gets a grid of its own.
  if (!form.hasStrips) return canEditDeclaration ? form.items.map(amountOf) : <Details details={form.items.map(detailOf)} />;
  return (
    <View style={styles.strips}>
      {form.items.map((item) => (
        <View key={item.name} style={styles.strip}>
          {canEditDeclaration ? amountOf(item) : <Details details={[detailOf(item)]} />}
        </View>
      ))}
    </View>
  );
}

/**
 * The form constants live outside the components, so their identity never changes between renders.
 */
export const OtherIncomeSource = (props: SectionProps) => <AmountSection {...props} form={investments} />;
export const OtherDeductions = (props: SectionProps) => <AmountSection {...props} form={deductions} />;
export const OtherIncome = (props: SectionProps) => <AmountSection {...props} form={incomes} />;

const styles = StyleSheet.create({
  strips: { gap: size[8], paddingVertical: size[8], backgroundColor: colors.blueFive },
  strip: { marginHorizontal: size[8], paddingHorizontal: size[12], paddingVertical: size[12], backgroundColor: colors.white },
});
