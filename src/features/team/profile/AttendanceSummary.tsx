/*
 * Shows the current month of one member as three figures, with a link to the logs behind them. It
 * has three looks: a shimmering outline while loading, a faded card with dashes and a disabled
 * link when the member or the summary is missing, and the full card otherwise. The list of counts
 * drives both the outline and the card, so they have the same columns.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs } from '@/services/dates';
import { twoDigits } from '@/services/formatters';
import type { MonthSummary } from '@/store/types';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';

interface AttendanceSummaryProps {
  /**
   * Needed for the link to the logs. Without it the card counts as unknown, even if there is a
   * summary.
   */
  empId?: string;
  /** Missing when it couldn't be loaded. */
  summary?: Partial<MonthSummary>;
  /**
   * Takes precedence: while it's true the outline shows, even if an earlier summary is still
   * there.
   */
  isLoading: boolean;
}

/**
 * The order here is the order of the columns, and each field is both the key into the summary and
 * the key of its column.
 */
const counts = [
  { field: 'present', label: 'fendra_app.team_page.employee_profile.present' },
  { field: 'absent', label: 'fendra_app.team_page.employee_profile.absent' },
  { field: 'halfDay', label: 'fendra_app.team_page.employee_profile.half_day' },
] as const;

/** The member's month in three figures, and the way to the logs behind them. */
export function AttendanceSummary({ empId, summary, isLoading }: AttendanceSummaryProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  // Has to stay below the hooks, which must run in the same order whether the card is loading or
  // not.
  if (isLoading) return <SummaryLoader />;
  // One flag for fading, dashes and the disabled link. It's also why the press handler can assert
  // empId: the link can't be pressed without one. A known summary may still lack single fields,
  // which count as 0: with only present at 7, the figures are made from 7, 0 and 0.
  const isKnown = !!empId && !!summary;
  // The month's name comes from the phone's current date and not from the summary, so the caller
  // has to pass the summary of the current month. EmployeeProfile starts its page anew when the
  // month changes.
  return (
    <View style={styles.card}>
      <View style={[styles.content, !isKnown && styles.faded]}>
        <View style={styles.title}>
          <Text accessibilityRole="header" style={[texts.heading, styles.name]}>
            {translate('fendra_app.team_page.employee_profile.attendance_summary')}
          </Text>
          <View style={styles.line} />
          <Text style={texts.detail}>{dayjs().format('MMMM')}</Text>
        </View>
        <View style={styles.counts}>
          {counts.map(({ field, label }, index) => (
            <View key={field} style={[styles.count, index > 0 && styles.divided]}>
              <Text style={styles.digits}>{isKnown ? twoDigits(summary[field] ?? 0) : '--'}</Text>
              <Text style={[texts.small, styles.label]}>{translate(label)}</Text>
            </View>
          ))}
        </View>
        <Pressable
          accessibilityRole="button"
          disabled={!isKnown}
          onPress={() => navigation.navigate('Logs', { empId: empId! })}
          style={styles.link}
        >
          <Text style={[texts.label, styles.linkText]}>
            {translate('fendra_app.team_page.employee_profile.view_attendance_logs')}
          </Text>
          <Image source={icons.forwardArrowIcon} style={styles.arrow} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Uses the card's own styles and columns, so that little moves when the figures replace it.
 */
const SummaryLoader = () => (
  <View style={[styles.card, styles.content]}>
    <View style={styles.title}>
      <ShimmerLoader loaderStyle={styles.titleLoader} />
      <ShimmerLoader loaderStyle={styles.monthLoader} />
    </View>
    <View style={styles.counts}>
      {counts.map(({ field }, index) => (
        <View key={field} style={[styles.count, index > 0 && styles.divided]}>
          <ShimmerLoader loaderStyle={styles.countLoader} />
        </View>
      ))}
    </View>
    <ShimmerLoader loaderStyle={styles.titleLoader} />
  </View>
);

/**
 * The negative top margin pulls the card up over the coloured area above it, for which
 * EmployeeProfile leaves room with its lower padding; change the two together. The link's negative
 * bottom margin lets its 44 points of touch height reach into the card's padding instead of making
 * the card taller.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: -size[56],
    marginHorizontal: size[16],
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(5, 15, 36, 0.15)',
  },
  content: { gap: size[12] },
  faded: { opacity: 0.2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  name: { flexShrink: 1 },
  line: { width: 1, height: size[16], backgroundColor: colors.lightgreyTwo },
  counts: { flexDirection: 'row' },
  count: { flex: 1, alignItems: 'center', gap: size[4], paddingHorizontal: size[4] },
  divided: { borderLeftWidth: 1, borderLeftColor: colors.borderColor },
  digits: { color: colors.navyBlue, ...font.interBold, fontSize: size[20] },
  label: { textAlign: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', gap: size[8], minHeight: 44, marginBottom: -size[12] },
  linkText: { textDecorationLine: 'underline' },
  arrow: { width: size[16], height: size[16] },
  titleLoader: { width: '50%', height: size[20] },
  monthLoader: { width: '25%', height: size[20] },
  countLoader: { width: size[48], height: size[40] },
});
