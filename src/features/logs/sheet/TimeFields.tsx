/*
 * Shows the login and logout time side by side, with the time between them, and opens one picker
 * below for the field in use. It holds no state: both times and the open field live in the sheet,
 * and the warning, the next-day mark and the elapsed time are worked out anew on each render. A
 * pick goes through setTime into the sheet and comes back as new props.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { readDate } from '@/services/dates';
import { convertSecondToHourAndMinutes } from '@/services/formatters';
import { box } from '@/ui/kit/fields/box';
import { FieldLabel } from '@/ui/kit/fields/Field';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { setTime, type DropDown } from './sheet';
import { TimePicker } from './TimePicker';
import { elapsedBetween, isNextDay, timeWarning, type TimeField } from './times';
import type { SheetHandle } from './useSheet';

interface TimeFieldsProps {
  sheet: SheetHandle;
  isReadOnly: boolean;
  /**
   * Gets the field whose box was pressed; the caller decides whether that opens or closes it.
   */
  onToggle: (dropDown: DropDown) => void;
}

/**
 * Keyed by the field names, so that a field gives both its label here and its time in the sheet:
 * login leads to loginTime.
 */
const labels = {
  login: 'fendra_app.attendance_logs.login_time',
  logout: 'fendra_app.attendance_logs.logout_time',
} as const;

/** When the log began and ended, with what is wrong with it. */
export function TimeFields({ sheet: { sheet, change }, isReadOnly, onToggle }: TimeFieldsProps) {
  const translate = useTranslate();
  const { loginTime, logoutTime, openDropDown } = sheet;
  // Marks the logout box only, even when the login is the time to correct. It also picks the text
  // below: isInFuture has its own, and any other warning gets the overlapping one.
  const warning = timeWarning(loginTime, logoutTime);
  // True for a login on the 5th at 09:00 with a logout on the 6th at 06:00.
  const hasNextDay = isNextDay(loginTime, logoutTime);
  // Narrows the open list to the two time fields. Any other value of openDropDown leaves the
  // picker out.
  const openField = openDropDown === 'login' || openDropDown === 'logout' ? openDropDown : undefined;
  // Gathers what the two boxes have in common. The sheet holds UTC text and the box shows local
  // time: 03:30 in UTC reads 09:00 AM where the clock is 5:30 ahead. A time that can't be read
  // gives no value.
  const boxOf = (field: TimeField) => ({
    label: translate(labels[field]),
    value: readDate(sheet[`${field}Time`])?.format('hh:mm A'),
    isOpen: openDropDown === field,
    isReadOnly,
    onPress: () => onToggle(field),
  });
  return (
    <View style={styles.frame}>
      {(hasNextDay || openField === 'logout') && (
        // Keeps its place while a logout time is picked, so that nothing moves.
        <View style={styles.nextDay}>
          {hasNextDay && <Text style={styles.nextDayText}>{translate('fendra_app.attendance_logs.next_day')}</Text>}
        </View>
      )}
      <View style={styles.row}>
        <TimeBox {...boxOf('login')} />
        <Elapsed seconds={elapsedBetween(loginTime, logoutTime)} />
        <TimeBox {...boxOf('logout')} isWrong={!!warning} />
      </View>
      {openField && (
        <TimePicker
          key={openField} // a new picker, which opens at the time of its own field
          label={translate(labels[openField])}
          time={sheet[`${openField}Time`]}
          onPick={(picked) => change(setTime(openField, picked))}
          style={openField === 'logout' && styles.atEnd}
        />
      )}
      {warning && (
        <PictureLine
          role="alert"
          picture={icons.warningRed}
          pictureSize={16}
          text={translate(
            warning === 'isInFuture' ? 'fendra_app.attendance_logs.logout_time_should' : 'fendra_app.attendance_logs.logs_overlapping',
          )}
          textStyle={texts.error}
        />
      )}
    </View>
  );
}

interface TimeBoxProps {
  label: string;
  /**
   * When undefined, the box shows a faint placeholder instead of a time.
   */
  value?: string;
  isOpen: boolean;
  /**
   * Also disables the press, so a read-only box can't open its picker.
   */
  isReadOnly: boolean;
  isWrong?: boolean;
  onPress: () => void;
}

/**
 * The label is given to the pressable again, because the visible one stands outside it and a
 * screen reader would otherwise meet a box without a name.
 */
const TimeBox = ({ label, value, isOpen, isReadOnly, isWrong = false, onPress }: TimeBoxProps) => (
  <View style={styles.side}>
    <FieldLabel label={label} style={texts.small} />
    <Pressable
      role="combobox"
      accessibilityLabel={label}
      accessibilityValue={{ text: value }}
      aria-expanded={isOpen}
      disabled={isReadOnly}
      onPress={onPress}
      style={[styles.box, isWrong && styles.wrongBox]}
    >
      <Text style={[texts.body, (isReadOnly || !value) && styles.faint]}>{value ?? '00:00 AM'}</Text>
    </Pressable>
  </View>
);

/** The time between the two boxes. */
function Elapsed({ seconds }: { seconds?: number }) {
  // Only the timer above the rod depends on seconds; the rod and its caption stay, so the two
  // boxes remain joined. The test is against undefined, so a span of 0 is still shown.
  const translate = useTranslate();
  return (
    <View style={styles.middle}>
      {seconds !== undefined && (
        <View style={styles.elapsed}>
          <Image source={icons.timerOutlineGrey} style={styles.icon} />
          <Text style={texts.small}>{convertSecondToHourAndMinutes({ seconds, showMinutes: true })}</Text>
        </View>
      )}
      <View style={styles.rod}>
        <View style={styles.dot} />
        <View style={styles.line} />
        <View style={styles.dot} />
      </View>
      <Text style={[texts.small, styles.centred]}>{translate('fendra_app.attendance_logs.elapsed_hour')}</Text>
    </View>
  );
}

/**
 * The two sides and the middle each flex by 1 and share the row in thirds. In box the own padding
 * follows the spread of the shared style and therefore wins over it.
 */
const styles = StyleSheet.create({
  frame: { gap: size[8] },
  nextDay: { alignItems: 'flex-end', minHeight: size[20] },
  nextDayText: {
    overflow: 'hidden',
    paddingHorizontal: size[8],
    paddingVertical: size[2],
    borderRadius: size[4],
    backgroundColor: colors.info,
    color: colors.white,
    ...font.interSemiBold,
    fontSize: size[12],
  },
  // A long label takes a second line; the boxes stay side by side.
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: size[8] },
  side: { flex: 1, gap: size[4] },
  box: { ...box, paddingHorizontal: size[4], alignItems: 'center', justifyContent: 'center' },
  wrongBox: { borderColor: colors.redSixty },
  faint: { color: colors.neutral60 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: size[4] },
  elapsed: { flexDirection: 'row', alignItems: 'center', gap: size[4] },
  icon: { width: size[16], height: size[16] },
  rod: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  dot: { width: size[6], height: size[6], borderRadius: size[3], backgroundColor: colors.disabledGrey },
  line: { flex: 1, height: 1, backgroundColor: colors.disabledGrey },
  centred: { textAlign: 'center' },
  atEnd: { alignSelf: 'flex-end' },
});
