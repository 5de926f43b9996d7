/*
 * Draws the lower half of the card: role, clock or hint, marking button and warnings. The facts
 * decide through cardRules what the button is called and whether it works, and isSelf switches
 * between one's own clock and the text for others. Pressing calls the parent's handler, so no
 * marking is made or stored here. The role line gets the remaining props as a bundle, which keeps
 * its choice in the parent as well.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { SiteRole } from '@/store/types';
import { Button } from '@/ui/kit/buttons/Button';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { dashboardStyles } from '../dashboardStyles';
import { Timer } from './Timer';
import { enableStartEndShiftBtn, getButtonName, readWarnings, type CardFacts } from './cardRules';
import { ErrorNotice, Warning } from './notices';

interface MarkingPartProps {
  facts: CardFacts;
  /** The organisation captures a role with each marking. */
  isRoleUpdateEnabled: boolean;
  /**
   * Without roles to choose from, the role line is left out even if the organisation captures
   * roles.
   */
  hasRoles: boolean;
  /**
   * Partial and optional, so RoleLine has to cope with a missing role as well as a missing name.
   */
  role?: Partial<SiteRole>;
  /** A day off at a site that doesn't keep to the roster. */
  isWeeklyOff: boolean;
  roleSelection(): void;
  onStartEndShiftPress(): void;
}

/** The clock of the running shift or a hint what to do, and the button to the camera with the reason when it's off. */
export function MarkingPart({ facts, isRoleUpdateEnabled, isWeeklyOff, onStartEndShiftPress, ...roleLine }: MarkingPartProps) {
  // The icon depends on what follows: none during the calculation, a forward arrow when a role is
  // captured, a camera otherwise. Warnings use their own text as the key, so readWarnings must not
  // return the same message twice.
  const translate = useTranslate();
  const { isSelf, isCalculatingLogics } = facts;
  const isEnabled = enableStartEndShiftBtn(facts);
  // Colour and function are separate: during the calculation the button keeps its lit colours
  // behind the loader, even if isEnabled is false. Otherwise it would flash grey before turning
  // active.
  const isLit = isEnabled || isCalculatingLogics;
  return (
    <>
      {isSelf && isRoleUpdateEnabled && roleLine.hasRoles && <RoleLine {...roleLine} />}
      {isSelf ? <OwnTime facts={facts} isRoleUpdateEnabled={isRoleUpdateEnabled} /> : <ForOthers />}
      <View style={styles.wide}>
        <Button
          title={translate(getButtonName(facts))}
          icon={isCalculatingLogics ? undefined : isRoleUpdateEnabled ? icons.whiteForwardArrow : icons.cameraIcon}
          disabled={!isEnabled}
          loading={isCalculatingLogics}
          loaderIcon={icons.buttonLoader}
          loadingMessage={translate('fendra_app.tavrel_and_shifts.loading')}
          onPress={onStartEndShiftPress}
          buttonWrapper={[styles.button, isLit ? dashboardStyles.buttonStyle : [dashboardStyles.buttonStyle, dashboardStyles.disabledButton]]}
          titleStyles={[styles.buttonTitle, { color: isLit ? colors.white : colors.navyBlue }]}
        />
      </View>
      {readWarnings(facts, translate).map((message) => (
        <Warning key={message} message={message} />
      ))}
      {isSelf && isWeeklyOff && (
        <ErrorNotice msg={translate('fendra_app.tavrel_and_shifts.hurray_its_a_weekoff_enjoy_your_best_time')} />
      )}
    </>
  );
}

function RoleLine({ role, roleSelection }: Pick<MarkingPartProps, 'role' | 'roleSelection'>) {
  const translate = useTranslate();
  // Asks to select a role until one has a name. A default role called "Guard" reads "Guard" with
  // the translated word for default in brackets.
  const name = role?.roleName ?? translate('fendra_app.attendance_logs.select_role_capital');
  return (
    <Pressable accessibilityRole="button" onPress={roleSelection} style={styles.role}>
      <Image source={icons.profileRoleGey} style={styles.icon} resizeMode="contain" />
      <Text style={styles.roleName}>
        {role?.isDefault ? `${name} (${translate('fendra_app.tavrel_and_shifts.default')})` : name}
      </Text>
      <Image source={icons.editPencil} style={styles.icon} resizeMode="contain" />
    </Pressable>
  );
}

/**
 * Shows the running time, or that no shift has started.
 */
function OwnTime({ facts, isRoleUpdateEnabled }: Pick<MarkingPartProps, 'facts' | 'isRoleUpdateEnabled'>) {
  const translate = useTranslate();
  const { currrentLoginTime, mayMarkOneself } = facts;
  // The words replace the clock only when both hold: an empty login time and role capture switched
  // on. With role capture off, the clock is drawn even without a login time and gets the empty
  // text.
  if (!currrentLoginTime && isRoleUpdateEnabled)
    return <Text style={dashboardStyles.shiftNotStartedText}>{translate('fendra_app.tavrel_and_shifts.shift_not_started')}</Text>;
  return (
    <View style={styles.time}>
      <Timer loginTime={currrentLoginTime} hasTavrelSelfPermission={mayMarkOneself} />
      <Text style={styles.small}>{translate('fendra_app.tavrel_and_shifts.assigned.hours_completed')}</Text>
    </View>
  );
}

/**
 * Marking for others has no running shift to time, so two fixed texts fill the place of the clock.
 */
function ForOthers() {
  const translate = useTranslate();
  return (
    <View style={styles.time}>
      <Text style={styles.others}>{translate('fendra_app.tavrel_and_shifts.mark_attendance_for_others')}</Text>
      <Text style={styles.small}>{translate('fendra_app.tavrel_and_shifts.please_mark_attendance_for_other_employees')}</Text>
    </View>
  );
}

/**
 * The button has a minimum height and no fixed one, so a long translated title can make it taller.
 * The role line's minimum of 44 keeps it easy to tap.
 */
const styles = StyleSheet.create({
  role: { flexDirection: 'row', alignItems: 'center', gap: size[8], minHeight: 44 },
  roleName: { flexShrink: 1, color: colors.navyBlue, ...font.interMed, fontSize: size[14] },
  icon: { width: size[20], height: size[20] },
  time: { alignItems: 'center', gap: size[4] },
  others: { textAlign: 'center', color: colors.navyBlue, ...font.interSemiBold, fontSize: size[16] },
  small: { textAlign: 'center', color: colors.text_color_grey, ...font.interReg, fontSize: size[13] },
  wide: { alignSelf: 'stretch' },
  button: { paddingVertical: 0, height: undefined, minHeight: 46 },
  buttonTitle: { ...font.interSemiBold },
});
