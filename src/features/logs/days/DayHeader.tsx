/*
 * Draws the row that stands for one day in the list: the date at one end, the worked time, status
 * and arrow at the other. What appears is settled by dayLook from the section and canRegularise;
 * the component translates and lays out the answer. It keeps no state, so the caller owns isOpen
 * and has to change it in onPress.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs } from '@/services/dates';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { dayLook } from './dayLook';
import type { LogDaySection } from './formatLogsToSection';

interface DayHeaderProps {
  section: LogDaySection;
  /**
   * Has an effect only where the look can open: otherwise there is no arrow and no expanded state
   * for screen readers.
   */
  isOpen: boolean;
  canRegularise: boolean;
  onPress: () => void;
}

export function DayHeader({ section, isOpen, canRegularise, onPress }: DayHeaderProps) {
  const translate = useTranslate();
  const look = dayLook(section, canRegularise);
  // A look without status text skips translate. An empty text stays an empty string here, and the
  // double negation below turns it into false, because a View can't hold a string outside a Text.
  const status = look.statusText && translate(look.statusText);
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={look.canOpen ? isOpen : undefined}
      disabled={!look.canOpen}
      onPress={onPress}
      style={[styles.row, { backgroundColor: look.backgroundColor }]}
    >
      <Text style={styles.day}>{dayjs(section.day).format('DD | ddd')}</Text>
      <View style={styles.end}>
        <Text style={styles.duration}>{look.hasNoLogs ? translate('fendra_app.attendance_logs.weekly.no_logs') : look.duration}</Text>
        {!!status && (
          <Text style={[styles.status, { color: look.color }, look.isWorkedOff && styles.weekOffText]}>{status}</Text>
        )}
        {look.canOpen && <Image source={isOpen ? icons.upArrow : icons.downArrow} style={styles.arrow} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size[12],
    minHeight: size[56],
    paddingHorizontal: size[16],
    paddingVertical: size[8],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  day: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[14] },
  end: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: size[8] },
  duration: { color: colors.darkBlack, ...font.interMed, fontSize: size[14] },
  status: { flexShrink: 1, textAlign: 'right', ...font.interMed, fontSize: size[14] },
  weekOffText: { textDecorationLine: 'line-through' },
  arrow: { width: size[20], height: size[20] },
});
