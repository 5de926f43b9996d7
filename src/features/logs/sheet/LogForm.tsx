/*
 * Draws the form for one log from the sheet's state and sends each edit back as a change to that
 * state. Lists open one at a time, since a single field names the open one. Which fields show
 * depends on what is offered and already chosen, and a waiting log loses its toggles, its comment
 * input and the delete button. The error band on top reports the last answer.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { getSelectedShiftVal } from '@/services/shiftTimes';
import { ChoiceField } from '@/ui/kit/fields/ChoiceField';
import { InputRow } from '@/ui/kit/fields/InputRow';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { DeleteAction } from './DeleteAction';
import { others, reasonLabel, reasonsForRegularisation } from './reasons';
import { confirmDelete, selectRole, setField, toggleDropDown, type DropDown } from './sheet';
import { TimeFields } from './TimeFields';
import type { SheetHandle } from './useSheet';

/** One log: shift, role, times, reason and comment. One that waits for a decision can only be read. */
export function LogForm({ sheet: handle }: { sheet: SheetHandle }) {
  const { sheet, change, answers, offers, site, clearErrors } = handle;
  const translate = useTranslate();
  const isReadOnly = sheet.selectedPendingLog;
  // Previous logs are those that a refused request ran into. While there are any, the role is
  // optional and the comment takes a single line.
  const isOverlapping = answers.previousLogs.length > 0;

  const toggle = (dropDown: DropDown) => {
    // Lists stay as they are while a request runs. Otherwise opening or closing one also clears
    // the last error, as focusing the comment does.
    if (answers.isBusy) return;
    clearErrors();
    change(toggleDropDown(dropDown));
  };
  // Without a toggle handler the field can't be opened, which is how a waiting log is kept from
  // being changed. The role passes its own condition, as it is also fixed when no roles are
  // offered.
  const listField = (dropDown: DropDown, isFixed = isReadOnly) => ({
    isRequired: true,
    isOpen: sheet.openDropDown === dropDown,
    onToggle: isFixed ? undefined : () => toggle(dropDown),
  });

  const { activeShifts, activeRoles } = offers;
  const { selectedShiftId, selectedReason, selectedRoleObj: role } = sheet;
  // Looked up among all shifts of the site and not just the offered ones, so a chosen shift that
  // is no longer offered still shows its name.
  const shift = site?.shifts?.find(({ _id }) => _id === selectedShiftId);
  // Only a role that is offered now and marked as default gets the suffix; a stored role that is
  // no longer offered shows its plain name.
  const roleLabel = (roleId = '', roleName = '') =>
    activeRoles.some((each) => each.roleId === roleId && each.isDefault) ? `${roleName} (Default)` : roleName;

  // The shift and role fields also show when nothing is offered but the log already has a value.
  // The role's own required flag has to come after the spread, which would set it to true again.
  // The delete button needs a stored log that isn't waiting, and goes away when more than one
  // overlapping log came back.
  return (
    <View style={styles.form}>
      <ErrorBand sheet={handle} />
      {(activeShifts.length > 0 || !!selectedShiftId) && (
        <ChoiceField
          label={translate('fendra_app.attendance_logs.select_shift')}
          placeholder={translate('fendra_app.attendance_logs.select_shift')}
          value={shift ? getSelectedShiftVal(shift) : ''}
          choices={activeShifts.map((each) => ({ key: each._id, label: getSelectedShiftVal(each) }))}
          chosen={selectedShiftId}
          onSelect={(key) => change(setField({ selectedShiftId: key }))}
          {...listField('shift')}
        />
      )}
      {((activeRoles.length > 0 && !isReadOnly) || !!role.roleId) && (
        <ChoiceField
          label={translate('fendra_app.attendance_logs.select_role')}
          placeholder={translate('fendra_app.attendance_logs.select_role')}
          value={roleLabel(role.roleId, role.roleName)}
          choices={activeRoles.map(({ roleId, roleName }) => ({ key: roleId, label: roleLabel(roleId, roleName) }))}
          chosen={role.roleId ?? ''}
          onSelect={(key) => change(selectRole(activeRoles.find(({ roleId }) => roleId === key)))}
          {...listField('role', isReadOnly || activeRoles.length === 0)}
          isRequired={!isOverlapping}
        />
      )}
      <TimeFields sheet={handle} isReadOnly={isReadOnly} onToggle={toggle} />
      <ChoiceField
        label={translate('fendra_app.attendance_logs.reason_for')}
        placeholder={translate('fendra_app.attendance_logs.select_reason')}
        value={reasonLabel(selectedReason, translate)}
        choices={reasonsForRegularisation.map((reason) => ({ key: reason, label: reasonLabel(reason, translate) }))}
        chosen={selectedReason}
        onSelect={(key) => change(setField({ selectedReason: key }))}
        {...listField('reason')}
      />
      {selectedReason === others && (
        <InputRow
          label={translate('fendra_app.attendance_logs.comment')}
          value={sheet.message}
          onChangeText={(message) => change(setField({ message }))}
          onFocus={clearErrors}
          multiline={!isOverlapping}
          maxLength={40}
          disabled={isReadOnly || answers.isBusy}
          customStyle={{ labelStyle: texts.small }}
        />
      )}
      {!!sheet.selectedLogId && !isReadOnly && answers.previousLogs.length <= 1 && (
        <DeleteAction disabled={answers.isBusy} onPress={() => change(confirmDelete(true))} />
      )}
    </View>
  );
}

/** Why the last request was refused. */
function ErrorBand({ sheet: { answers } }: { sheet: SheetHandle }) {
  const translate = useTranslate();
  const { error, refusal } = answers;
  // An empty refusal still counts as one: only undefined means that nothing was refused. The
  // service then gave no reason, and the general text takes its place.
  if (!error && refusal === undefined) return null;
  return (
    <PictureLine
      role="alert"
      picture={icons.warningRed}
      pictureSize={16}
      text={error || refusal || translate('fendra_app.team_page.regularisation_approvals.something_went_wrong')}
      textStyle={texts.error}
      style={styles.band}
    />
  );
}

const styles = StyleSheet.create({
  form: { gap: size[12] },
  band: { padding: size[12], borderRadius: size[8], backgroundColor: colors.redLightBg },
});
