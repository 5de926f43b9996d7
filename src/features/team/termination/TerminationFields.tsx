/*
 * Draws the date, the type of exit and the reason of a termination, for filling in or for reading.
 * Values come from form.shown, and entries go back through form.change. The form also knows which
 * field is open, so opening one closes another. The calendar and the list of exit types stand
 * below their box while it's open, and a pick closes them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs, readDate, toDay, today } from '@/services/dates';
import type { Day } from '@/store/types';
import { CustomCalendar } from '@/ui/kit/calendar/CustomCalendar';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { CommonDropDown } from '../shared/CommonDropDown';
import { CommonTextBox } from '../shared/CommonTextBox';
import { exitReason, exitTypes, isExitType } from './exitReason';
import type { Field, useTermination } from './useTermination';

interface TerminationFieldsProps {
  form: ReturnType<typeof useTermination>['form'];
  isEditable: boolean;
  /** The termination has been raised. */
  isDone: boolean;
}

/**
 * Gives undefined where readDate makes no date of the day, so the box has no value then.
 */
const dateText = (day: Day) => readDate(day)?.format('DD-MMM-YYYY');

export function TerminationFields({ form, isEditable, isDone }: TerminationFieldsProps) {
  const translate = useTranslate();
  const { shown, change, openField, open } = form;
  // A recorded type that is no key of exitReason is shown as an empty text, not as its raw value.
  const { terminationDate, terminationType, terminationReason } = shown;
  // Months count from 0 in dayjs but from 1 in the calendar, hence the + 1 below: March is 2 here
  // and 3 there.
  const date = readDate(terminationDate);
  // Spread before a box's own props, which lets the reason replace the arrow with its edit icon.
  const box = (part: Field) => ({
    isAccess: isEditable,
    isAstrik: isEditable,
    isActive: openField === part,
    sideIcon: openField === part ? icons.upGreyArrow : icons.downGreyArrow,
    // A second tap on an open box closes it.
    onChangeValue: () => open(openField === part ? undefined : part),
  });
  const dateLabel = translate('fendra_app.team_page.terminate_employee.employee_termination_date');
  const typeLabel = terminationType ? 'select_type_of_exit' : 'type_of_exit';
  // The prompt to enter a reason appears only while the box is closed and can be edited.
  const reasonLabel = openField === 'reason' || !isEditable ? 'reason_for_termination' : 'enter_your_reason';
  return (
    <>
      {!isDone && <CommonTextBox isAccess={false} onChangeValue={open} labelName={dateLabel} value={dateText(today())} />}
      <CommonTextBox {...box('date')} labelName={dateLabel} value={dateText(terminationDate)} />
      {openField === 'date' && (
        <CustomCalendar
          selectedDateValue={date}
          monthToShow={date && date.month() + 1}
          yearToShow={date?.year()}
          disableFutureDateFrom={dayjs()}
          onSelect={(choice) => {
            // Merged into the earlier entries, so the type and the reason stay.
            change({ terminationDate: toDay(choice.date) });
            open();
          }}
        />
      )}
      <View style={styles.exit}>
        <CommonTextBox
          {...box('exit')}
          labelName={translate(`fendra_app.team_page.terminate_employee.${typeLabel}`)}
          value={isExitType(terminationType) ? translate(exitReason[terminationType]) : ''}
        />
        {openField === 'exit' && (
          <CommonDropDown
            list={exitTypes.map((type) => ({ uuid: type, name: translate(exitReason[type]) }))}
            chosenIds={[terminationType]}
            clickValue={({ uuid }) => {
              // The dropdown works with tags, so the key of the exit type, such as ABSCONDED,
              // travels as the uuid.
              change({ terminationType: uuid });
              open();
            }}
            style={styles.list}
          />
        )}
      </View>
      {isEditable && <Text style={texts.small}>{translate('fendra_app.team_page.terminate_employee.suspended_text')}</Text>}
      <CommonTextBox
        {...box('reason')}
        isTextInput
        sideIcon={openField === 'reason' ? undefined : icons.editIcon}
        labelName={translate(`fendra_app.team_page.terminate_employee.${reasonLabel}`)}
        value={terminationReason}
        onChangeText={(text) => change({ terminationReason: text })}
      />
    </>
  );
}

/**
 * Being absolute, the list adds no height to its parent, so a top of 100% is the lower edge of the
 * box.
 */
const styles = StyleSheet.create({
  // The list lies over what follows.
  exit: { zIndex: 1 },
  list: { position: 'absolute', top: '100%', left: 0, right: 0, marginTop: size[4] },
});
