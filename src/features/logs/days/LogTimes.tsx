/*
 * Lays out a log in three columns: check-in, duration and check-out. It formats the values it gets
 * and calculates nothing, so the duration needn't match the two times. The nodes for the places
 * are put under their times unchanged.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { readDate } from '@/services/dates';
import { convertSecondToHourAndMinutes } from '@/services/formatters';
import type { AnyDate } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';

/**
 * Stands in for a time that readDate gives no date for, and for an undefined duration. A duration
 * of 0 is a value and gets formatted.
 */
const missing = '-- --';

interface LogTimesProps {
  /**
   * Shown on a twelve-hour clock without its date, so 18:05 reads "06:05 pm", and a log that runs
   * past midnight doesn't show the change of day.
   */
  loginTime?: AnyDate;
  logoutTime?: AnyDate;
  /** In seconds. */
  duration?: number;
  /** Stand below the times. */
  loginPlace?: ReactNode;
  logoutPlace?: ReactNode;
}

/** When a log began and ended, and how long it lasted. */
export function LogTimes({ loginTime, logoutTime, duration, loginPlace, logoutPlace }: LogTimesProps) {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <Text style={texts.small}>{translate('fendra_app.attendance_logs.check_in')}</Text>
        <Text style={texts.label}>{readDate(loginTime)?.format('hh:mm a') ?? missing}</Text>
        {loginPlace}
      </View>
      <View style={styles.middle}>
        <Image source={icons.timerOutlineGrey} style={styles.icon} />
        <Text style={styles.duration}>
          {duration === undefined ? missing : convertSecondToHourAndMinutes({ seconds: duration, showMinutes: true })}
        </Text>
      </View>
      <View style={[styles.side, styles.end]}>
        <Text style={[texts.small, styles.atEnd]}>{translate('fendra_app.attendance_logs.check_out')}</Text>
        <Text style={texts.label}>{readDate(logoutTime)?.format('hh:mm a') ?? missing}</Text>
        {logoutPlace}
      </View>
    </View>
  );
}

/**
 * Both sides have flex 1 and so equal widths, which keeps the duration in the centre however long
 * an address is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size[8] },
  side: { flex: 1, gap: size[2] },
  end: { alignItems: 'flex-end' },
  atEnd: { textAlign: 'right' },
  middle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: size[4] },
  icon: { width: size[16], height: size[16] },
  duration: { color: colors.text_color_grey, ...font.interMed, fontSize: size[12] },
});
