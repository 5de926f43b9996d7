import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { getFormattedShiftTime } from '@/services/shiftTimes';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import type { TeamShift } from '../types';

interface ShiftStatusProps extends Pick<TeamShift, 'isActiveShift' | 'startTime'> {
  isToday: boolean;
}

/** Whether a shift runs, is to come, or is over. */
export function ShiftStatus({ isToday, isActiveShift = false, startTime }: ShiftStatusProps) {
  const translate = useTranslate();
  const isActive = isToday && isActiveShift;
  const isToCome = isToday && getFormattedShiftTime(startTime).isAfter(new Date());
  const waiting = isToCome ? 'shift_not_started' : 'shift_ended';
  return (
    <View style={styles.row}>
      <Image source={isActive ? icons.greenBullet : icons.greySquareBullet} style={styles.dot} />
      <Text style={[texts.label, { color: isActive ? colors.green : colors.text_color_grey }]}>
        {translate(`fendra_app.team_page.site_shift_listing.${isActive ? 'shift_active' : waiting}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[8], paddingHorizontal: size[16], paddingTop: size[4] },
  dot: { width: size[8], height: size[8] },
});
