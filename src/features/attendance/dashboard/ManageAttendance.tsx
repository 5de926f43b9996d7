/*
 * Offers links to the logs and the roster, each shown only with its own right. A fixed table holds
 * the pictures, text keys and route of each link, and WayCard turns an entry into a pressable row.
 * The right to mark changes only the colours, never which links appear or where they lead.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { createEvent } from '@/services/events';
import { useRight } from '@/store/selectors';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { dashboardStyles } from './dashboardStyles';
import { SectionHeader } from './SectionHeader';

/**
 * The look and the destination of one link. Both pictures are needed because the colour is chosen
 * at drawing time.
 */
interface ManageCard {
  blackIcon: ImageSourcePropType;
  blueIcon: ImageSourcePropType;
  /**
   * A key instead of finished words, as the table is built when the module loads, where the
   * translation hook can't be called.
   */
  mainText: TranslationKey;
  subText: TranslationKey;
  /** A route's name. */
  navigateTo: 'Logs' | 'Roster';
}

/**
 * Keyed by name so that each card can be tied to its own right below. A new entry shows up only
 * after ManageAttendance draws it.
 */
const logShiftCardData: Readonly<Record<'logsCard' | 'shiftCard', ManageCard>> = {
  logsCard: {
    blackIcon: icons.attendanceLogs,
    blueIcon: icons.attendanceLogsBlue,
    mainText: 'fendra_app.tavrel_and_shifts.not_assigned.attendance_logs',
    subText: 'fendra_app.tavrel_and_shifts.not_assigned.view_and_edit_logs_here',
    navigateTo: 'Logs',
  },
  shiftCard: {
    blackIcon: icons.calendarIcon,
    blueIcon: icons.blueCalendar,
    mainText: 'fendra_app.tavrel_and_shifts.not_assigned.shifts',
    subText: 'fendra_app.tavrel_and_shifts.not_assigned.view_roster_here',
    navigateTo: 'Roster',
  },
};

/** The ways to the logs and to the upcoming shifts, for whom they are open. */
export function ManageAttendance({ mayMark }: { mayMark: boolean }) {
  const translate = useTranslate();
  // Both rights are read before the early return, since hooks must run in the same order on every
  // render.
  const hasLogsPermission = useRight('ZELVORA_BUSINESS_LOGS:LOGS');
  const hasRosterPermission = useRight('ZELVORA_BUSINESS_TAVREL:ROSTER');
  // Without this the section title would stand above an empty space.
  if (!hasLogsPermission && !hasRosterPermission) return null;
  return (
    <View style={styles.section}>
      <SectionHeader title={translate('fendra_app.tavrel_and_shifts.not_assigned.manage_my_attendance')} />
      {hasLogsPermission && <WayCard card={logShiftCardData.logsCard} mayMark={mayMark} />}
      {hasRosterPermission && <WayCard card={logShiftCardData.shiftCard} mayMark={mayMark} />}
    </View>
  );
}

interface WayCardProps {
  card: ManageCard;
  /** Without the right to mark, the cards are blue: there is nothing else on the page. */
  mayMark: boolean;
}

/**
 * Draws one link from its table entry. With mayMark false, the picture, title and arrow all turn
 * blue together, while the subtitle keeps its grey.
 */
function WayCard({ card, mayMark }: WayCardProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const open = () => {
    // Only the logs link is counted as an event, and before the navigation starts; opening the
    // roster reports nothing here.
    if (card.navigateTo === 'Logs') createEvent('ZV_tavrel_Clickedonattendancelogs');
    // The route type allows just 'Logs' and 'Roster', so a third destination has to be added to
    // ManageCard first.
    navigation.navigate(card.navigateTo);
  };
  return (
    <PressableRow onPress={open} style={styles.card}>
      <Image source={mayMark ? card.blackIcon : card.blueIcon} style={styles.picture} resizeMode="contain" />
      <View style={styles.texts}>
        <Text style={[styles.title, !mayMark && dashboardStyles.blueText]}>{translate(card.mainText)}</Text>
        <Text style={styles.subtitle}>{translate(card.subText)}</Text>
      </View>
      <Image source={mayMark ? icons.rightArrow : icons.vectorArrow} style={styles.arrow} resizeMode="contain" />
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  section: { gap: size[8] },
  card: {
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.white,
  },
  picture: { width: size[24], height: size[24] },
  texts: { flex: 1, gap: size[2] },
  title: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[16] },
  subtitle: { color: colors.text_color_grey, ...font.interReg, fontSize: size[13] },
  arrow: { width: size[16], height: size[16] },
});
