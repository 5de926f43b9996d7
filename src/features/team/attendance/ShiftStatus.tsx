/*
 * Shows one line with a bullet and a word for the state of a shift. Running wins over still to
 * come, and whatever is neither counts as ended.
 */
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { getFormattedShiftTime } from '@/services/shiftTimes';
import type { TeamShift } from '@/store/types';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

interface ShiftStatusProps extends Pick<TeamShift, 'isActiveShift' | 'startTime'> {
  isToday: boolean;
}

/** Whether a shift runs, is to come, or is over. */
export function ShiftStatus({ isToday, isActiveShift = false, startTime }: ShiftStatusProps) {
  const translate = useTranslate();
  // A shift flagged active still shows as ended when a past day is selected.
  const isActive = isToday && isActiveShift;
  // Compared with the clock at each render, so the word changes when the component renders again,
  // not at the start time itself.
  const isToCome = isToday && getFormattedShiftTime(startTime).isAfter(new Date());
  const waiting = isToCome ? 'shift_not_started' : 'shift_ended';
  return (
    <PictureLine
      picture={isActive ? icons.greenBullet : icons.greySquareBullet}
      pictureSize={8}
      text={translate(`fendra_app.team_page.site_shift_listing.${isActive ? 'shift_active' : waiting}`)}
      textStyle={[texts.label, { color: isActive ? colors.green : colors.text_color_grey }]}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: size[16], paddingTop: size[4] } });
