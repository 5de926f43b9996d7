/*
 * Shows the income from a previous employer, as a form when the declaration can be edited and as
 * plain labels and values when it cannot. The form reads its values through useSection and
 * dispatches changes of the name and the amounts. Dates take another way: a press asks the page
 * for a calendar, which writes the day to the draft itself.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs, readDate } from '@/services/dates';
import { useAppDispatch } from '@/store';
import type { Declaration, PreviousAmount } from '@/store/types';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { hasWrongDates, warnings } from '../../draft/checks';
import { isApproved, previousAmounts, previousIncomeOf } from '../../draft/sections';
import { captionsOf, PreviousIncomesDisplay } from '../../items';
import { updateTaxDeclarationStates } from '../../service/declaration';
import { DeclaredAmount } from '../fields/DeclaredAmount';
import { Details } from '../fields/Details';
import { InputTextField } from '../fields/InputTextField';
import { Warning } from '../fields/Warning';
import type { OpenCalendar } from '../TaxDeclarationDateSelection';
import { useSection, type SectionProps } from './useSection';

const captions = captionsOf(PreviousIncomesDisplay);

/**
 * The cast is needed because includes on the narrower array would refuse a plain string. As a type
 * guard it lets income[name] be read as an amount.
 */
const isAmount = (name: string): name is PreviousAmount => (previousAmounts as string[]).includes(name);

/** What was earned in the same year with another employer. */
export const AddIncome = ({ held, canEditDeclaration, onCalendarOpen }: SectionProps & { onCalendarOpen: OpenCalendar }) =>
  canEditDeclaration ? <IncomeForm held={held} onCalendarOpen={onCalendarOpen} /> : <HeldIncome held={held} />;

function HeldIncome({ held }: { held: Declaration }) {
  const translate = useTranslate();
  const income = previousIncomeOf(held);
  // A date in June 2024 gives "june, 2024". If readDate finds no date, the whole chain yields
  // undefined and Details shows "--".
  const monthOf = (text?: string) => readDate(text)?.format('MMMM, YYYY').toLowerCase();
  // The two dates must come after the spread, or the raw ones would replace the written months.
  const values: Partial<Record<string, string | number>> = {
    ...income,
    startDate: monthOf(income.startDate),
    endDate: monthOf(income.endDate),
  };
  return <Details details={PreviousIncomesDisplay.map(({ name, label }) => ({ label: translate(label), value: values[name] }))} />;
}

function IncomeForm({ held, onCalendarOpen }: { held: Declaration; onCalendarOpen: OpenCalendar }) {
  const dispatch = useAppDispatch();
  const [income] = useSection('previousIncomes', held);
  // When this is false, false itself is passed on as approvedVal and hides the approved box;
  // otherwise a missing amount counts as 0. Approved amounts are read from held, not from the
  // draft.
  const hasApproved = isApproved('previousIncomes', held);
  const areDatesWrong = hasWrongDates(income);

  // An empty date is passed on as it is, so the label fills the field; dayjs would write "Invalid
  // Date" for it. "2024-06-05" becomes "05 June, 2024".
  const date = (field: 'startDate' | 'endDate', isValid = true) => (
    <InputTextField
      label={captions[field]}
      value={income[field] && dayjs(income[field]).format('DD MMMM, YYYY')}
      isCapitalize
      rightIcon={icons.blueCalendar}
      isValid={isValid}
      onPress={() => onCalendarOpen({ type: 'previousIncomes', field })}
    />
  );
  // Wrong dates put the warning between the two fields and mark the end date alone. Names that are
  // not amounts give false in the map, which React leaves out.
  return (
    <View style={styles.form}>
      {date('startDate')}
      {areDatesWrong && <Warning text={warnings.dates} />}
      {date('endDate', !areDatesWrong)}
      <InputTextField
        label={captions.employerName}
        value={income.employerName}
        onChangeText={(value) => dispatch(updateTaxDeclarationStates({ type: 'previousIncomes', field: 'employerName', value }))}
      />
      {PreviousIncomesDisplay.map(
        ({ name, caption }) =>
          isAmount(name) && (
            <DeclaredAmount
              key={name}
              title={caption}
              isAddMargin
              type="previousIncomes"
              field={name}
              declaredVal={income[name]}
              approvedVal={hasApproved && (previousIncomeOf(held)[name] ?? 0)}
            />
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ form: { paddingTop: size[10] } });
