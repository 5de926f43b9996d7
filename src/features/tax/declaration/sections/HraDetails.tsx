/*
 * Shows the exemptions section of a tax declaration, as a form while it can be edited and as a
 * read-only list otherwise. The form takes its values from useSection, which prefers the draft in
 * the store to the held record, and dispatches changes of the address, the landlord and the metro
 * choice as edits. Its only local state is whether the metro list is open. Months aren't picked
 * here: a press asks the parent for its calendar through onCalendarOpen. Approved amounts and the
 * read-only list come straight from the held record.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs } from '@/services/dates';
import { useAppDispatch } from '@/store';
import type { Declaration, Rent } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { hasWrongMonths, hasWrongPan, warnings } from '../../draft/checks';
import { isApproved, itemsOf, rentOf } from '../../draft/sections';
import { captionsOf, hraField, OtherExemptionsDisplay } from '../../items';
import { updateTaxDeclarationStates } from '../../service/declaration';
import { DeclaredAmount } from '../fields/DeclaredAmount';
import { Details } from '../fields/Details';
import { InputTextField } from '../fields/InputTextField';
import { Warning } from '../fields/Warning';
import type { OpenCalendar } from '../TaxDeclarationDateSelection';
import { MetroChoice } from './MetroChoice';
import { useSection, type SectionProps } from './useSection';

const captions = captionsOf(hraField);

/** House rent, leave travel and other exemptions. */
export const HraDetails = ({ held, canEditDeclaration, onCalendarOpen }: SectionProps & { onCalendarOpen: OpenCalendar }) =>
  canEditDeclaration ? <HraForm held={held} onCalendarOpen={onCalendarOpen} /> : <HeldExemptions held={held} />;

function HeldExemptions({ held }: { held: Declaration }) {
  const translate = useTranslate();
  // isMetro is taken out of the rent because a boolean can't be shown as it is; the other fields
  // keep their held values.
  const { isMetro, ...rent } = rentOf(held);
  const items = itemsOf('exemptions', held);
  // The typeof check keeps a held false apart from a missing answer: false gives the "no" text,
  // while undefined leaves the row without a value.
  const metro = typeof isMetro === 'boolean' ? translate(isMetro ? 'fendra_app.hra.yes' : 'fendra_app.hra.no') : undefined;
  const values: Partial<Record<string, string | number>> = { ...rent, isMetro: metro };
  return (
    <Details
      details={[
        ...hraField.map(({ name, label }) => ({
          label: translate(label),
          value: values[name] === '' ? undefined : values[name],
          isWide: name === 'address',
        })),
        ...OtherExemptionsDisplay.map(({ name, label }) => ({ label: translate(label), value: items[name]?.value })),
      ]}
    />
  );
}

function HraForm({ held, onCalendarOpen }: { held: Declaration; onCalendarOpen: OpenCalendar }) {
  const dispatch = useAppDispatch();
  const [isMetroDropDownOpen, setIsMetroDropDownOpen] = useState(false);
  // The rent lies one level deeper, in HRA.meta, than the two items left in others, each of which
  // has just a value.
  const { HRA: { meta: rent }, ...others } = useSection('exemptions', held);
  const items = itemsOf('exemptions', held);
  // Without a status on the record this is true, so the held amounts are then passed on as
  // approved ones.
  const hasApproved = isApproved('exemptions', held);

  const edit = (field: keyof Rent, value: string | boolean) =>
    dispatch(updateTaxDeclarationStates({ type: 'HRA', field, value }));
  // Months are kept as "YYYY-MM", so "-01" is added to get a full date: "2026-06" is read as
  // 2026-06-01 and shown as "June, 2026". An empty month never reaches dayjs and leaves the field
  // empty.
  const month = (field: 'fromMonth' | 'toMonth', isValid = true) => (
    <InputTextField
      label={captions[field]}
      value={rent[field] && dayjs(`${rent[field]}-01`).format('MMMM, YYYY')}
      rightIcon={icons.blueCalendar}
      isValid={isValid}
      onPress={() => onCalendarOpen({ type: 'HRA', field })}
    />
  );
  // findFaults runs the same two checks, so what is marked in this form is also what it reports
  // for the section.
  const areMonthsWrong = hasWrongMonths(rent);
  const isPanWrong = hasWrongPan(rent);

  // A press beside the fields closes the metro list. Being neither accessible nor in the tab order
  // keeps this wrapper from standing as one element in front of the fields inside it.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => setIsMetroDropDownOpen(false)} style={styles.form}>
      <InputTextField label={captions.address} value={rent.address} onChangeText={(text) => edit('address', text)} />
      <MetroChoice
        label={captions.isMetro}
        value={rent.isMetro}
        isOpen={isMetroDropDownOpen}
        onToggle={() => setIsMetroDropDownOpen(!isMetroDropDownOpen)}
        onSelect={(value) => {
          edit('isMetro', value);
          // The list doesn't close itself after a choice, as its open state is held here.
          setIsMetroDropDownOpen(false);
        }}
      />
      <DeclaredAmount
        title={captions.monthlyRental}
        isAddMargin
        type="HRA"
        field="monthlyRental"
        declaredVal={rent.monthlyRental}
        approvedVal={hasApproved && rentOf(held).monthlyRental}
      />
      <InputTextField label={captions.landLordName} value={rent.landLordName} onChangeText={(text) => edit('landLordName', text)} />
      {month('fromMonth')}
      {areMonthsWrong && <Warning text={warnings.months} />}
      {month('toMonth', !areMonthsWrong)}
      {isPanWrong && <Warning text={warnings.pan} />}
      <InputTextField
        label={captions.landLordPan}
        value={rent.landLordPan}
        isValid={!isPanWrong}
        onChangeText={(text) => edit('landLordPan', text)}
      />
      <Text style={[texts.heading, styles.heading]}>Others</Text>
      {(['LTA', 'OTHER_EXEMPTIONS'] as const).map((name, index) => (
        <DeclaredAmount
          key={name}
          title={OtherExemptionsDisplay[index].caption}
          isAddMargin={index === 0}
          type={name}
          declaredVal={others[name].value}
          approvedVal={hasApproved && items[name]?.value}
        />
      ))}
    </Pressable>
  );
}

/**
 * On the web a Pressable shows a pointer by default, which would cover the whole form, so the
 * cursor is set back.
 */
const styles = StyleSheet.create({
  form: { cursor: 'auto', paddingTop: size[10] },
  heading: { marginBottom: size[16] },
});
