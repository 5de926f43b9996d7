/*
 * Draws one pressable row, for a site or for one of its shifts, and opens the same metrics page
 * from either. The `isSite` flag picks which row is drawn, and TypeScript uses it to tell the two
 * shapes of `cardData` apart. A press reports the choice as an event, lets the caller close
 * whatever holds the row, then pushes the page with the whole card as a parameter. The rows keep
 * no state of their own.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { usePush } from '@/services/navigation';
import type { Day, TeamShift, TeamSite } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { getShiftTiming } from '../formatters/shiftTiming';

/** A shift with the name of its site and the day that the site's page shows. */
interface ShiftCard extends TeamShift {
  siteName: string;
  dateSelected?: Day;
}

interface CommonProps {
  /** Runs just before the page opens. */
  onClose?: () => void;
}

interface SiteProps extends CommonProps {
  /**
   * May be left out: props without the flag count as a site, and only an explicit `false` makes a
   * shift.
   */
  isSite?: true;
  cardData: TeamSite;
  /** Says how many shifts the site has. */
  showLowerText?: boolean;
}

interface ShiftProps extends CommonProps {
  isSite: false;
  cardData: ShiftCard;
  /** The page shows today: a running shift says so. */
  isToday?: boolean;
}

/** A site, or a shift of one. Opens its figures. */
export const ListCommon = (props: SiteProps | ShiftProps) =>
  props.isSite === false ? <ShiftRow {...props} /> : <SiteRow {...props} />;

function SiteRow({ cardData, showLowerText = false, onClose }: SiteProps) {
  const translate = useTranslate();
  const push = usePush();
  const { siteName, totalShift = 0 } = cardData;
  // The order matters to callers: `onClose` has run by the time the page is pushed, so an overlay
  // around the row can begin to close first. Without an `onClose` the press goes straight on to
  // the push.
  const open = () => {
    createEvent('ZV_teams_select_site', { Site_selected: siteName });
    onClose?.();
    push('SiteShiftMetricsListing', { siteShiftDetails: cardData, isSite: true });
  };
  return (
    <Pressable accessibilityRole="button" onPress={open} style={({ pressed }) => [styles.site, pressed && styles.pressed]}>
      <Text numberOfLines={1} style={[texts.heading, styles.name]}>
        {siteName}
      </Text>
      {showLowerText && (
        <Text style={texts.detail}>
          {totalShift} {translate('fendra_app.team_page.my_team.shifts')}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * The badge needs two flags: a shift with `isActiveShift` set still shows none while `isToday` is
 * left out.
 */
function ShiftRow({ cardData, isToday = false, onClose }: ShiftProps) {
  const translate = useTranslate();
  const push = usePush();
  const { siteName, shiftName, startTime, endTime, isActiveShift, dateSelected = '' } = cardData;
  const open = () => {
    createEvent('ZV_teams_select_shift', { Site_selected: siteName, Shift_selected: shiftName });
    onClose?.();
    // For a card without a day the separate `dateSelected` is an empty string, while the same
    // field inside `siteShiftDetails` stays undefined.
    push('SiteShiftMetricsListing', { siteShiftDetails: cardData, isSite: false, dateSelected });
  };
  return (
    <Pressable accessibilityRole="button" onPress={open} style={({ pressed }) => [styles.shift, pressed && styles.pressed]}>
      <View style={styles.shiftTexts}>
        <Text numberOfLines={1} style={[texts.label, styles.name]}>
          {shiftName}
        </Text>
        <Text style={texts.detail}>-{getShiftTiming({ startTime, endTime, formatTo: 'h:mmA' })}</Text>
        {isToday && isActiveShift && (
          <View style={styles.active}>
            <Image source={icons.greenBullet} style={styles.dot} />
            <Text style={styles.activeText}>{translate('fendra_app.team_page.my_team.active')}</Text>
          </View>
        )}
      </View>
      <Image source={icons.darkGreyForwardArrow} style={styles.arrow} />
    </Pressable>
  );
}

/**
 * `capitalize` changes only what is drawn; events and page parameters keep the stored spelling.
 * `shiftTexts` takes the width beside the arrow and wraps, so a long name moves the timing to
 * another line and leaves the arrow in place.
 */
const styles = StyleSheet.create({
  site: { gap: size[4], paddingVertical: size[16], paddingHorizontal: size[16], backgroundColor: colors.white },
  pressed: { backgroundColor: colors.bluishWhite },
  name: { flexShrink: 1, textTransform: 'capitalize' },
  shift: { flexDirection: 'row', alignItems: 'center', gap: size[8], padding: size[16], backgroundColor: colors.white },
  shiftTexts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  active: { flexDirection: 'row', alignItems: 'center', gap: size[4], marginLeft: size[8] },
  dot: { width: size[8], height: size[8] },
  activeText: { ...texts.small, color: colors.green },
  arrow: { width: size[16], height: size[16] },
});
