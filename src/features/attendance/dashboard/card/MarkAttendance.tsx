/*
 * Draws the card for the next marking: date, site, shift, face and then the clock with its button.
 * The rules in cardRules turn the facts into names, a lock and a possible reason against marking;
 * this component only places them. Choices aren't kept here: pressing a line asks the parent to
 * open the sheet on that page, and new facts come back as props.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { files } from '@/platform/files';
import { useAppSelector } from '@/store';
import { dayjs } from '@/services/dates';
import { SkeletalLoader } from '@/ui/kit/loaders/SkeletalLoader';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { SectionHeader } from '../SectionHeader';
import type { SheetPage } from '../useSheet';
import { getErrorMsg, getShiftName, getSiteName, isShiftLocked, type CardFacts } from './cardRules';
import { ErrorNotice } from './notices';

interface MarkAttendanceProps {
  facts: CardFacts;
  /**
   * Replaces everything in the card, children included, so neither the selection lines nor the
   * marking button can be pressed meanwhile.
   */
  isLoading: boolean;
  /** Opens the selection sheet. */
  onSelect(page: SheetPage): void;
  /** Clock and button. */
  children: ReactNode;
}

/** Site, shift and role of the next marking, with what keeps it from being made. */
export function MarkAttendance({ facts, isLoading, onSelect, children }: MarkAttendanceProps) {
  const translate = useTranslate();
  // A reason takes the place of the children, so clock and button are gone rather than disabled.
  // The site line stays pressable above it, which lets another site be chosen.
  const reason = getErrorMsg(facts);
  // Locks only the shift line: it stops reacting and its arrow turns grey.
  const isLocked = isShiftLocked(facts);
  // Worked out on each render, so a page left open past midnight shows the new date only once
  // something renders it again.
  const today = `${translate('fendra_app.tavrel_and_shifts.not_assigned.today_date')} ${dayjs().format('DD MMMM YYYY')}`;
  return (
    <View style={styles.section}>
      <SectionHeader title={today} leftIcon={icons.blueCalendar} />
      <View style={[styles.card, isLoading && styles.loading]}>
        {isLoading ? (
          <SkeletalLoader type="shiftDetailsCard" contentConfig={{ content: 2 }} />
        ) : (
          <>
            <Pressable accessibilityRole="button" onPress={() => onSelect('site')} style={styles.line}>
              <Image source={icons.locationGrey} style={styles.icon} resizeMode="contain" />
              <Text numberOfLines={2} style={styles.siteName}>
                {getSiteName(facts, translate)}
              </Text>
              <Image source={icons.editPencil} style={styles.icon} resizeMode="contain" />
            </Pressable>
            <Pressable accessibilityRole="button" disabled={isLocked} onPress={() => onSelect('shift')} style={styles.line}>
              <Text numberOfLines={2} style={styles.shiftName}>
                {getShiftName(facts, translate)}
              </Text>
              <Image source={isLocked ? icons.greyDownArrow : icons.downArrow} style={styles.icon} resizeMode="contain" />
            </Pressable>
            <OwnFace isShown={facts.isSelf && facts.isFaceRegistered} />
            {reason ? <ErrorNotice msg={translate(reason)} /> : children}
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Shows the person's picture only when marking for oneself with a registered face; in other cases,
 * or while no picture is available, the placeholder is drawn in the same size.
 */
function OwnFace({ isShown }: { isShown: boolean }) {
  // Both hooks run even when the face isn't shown, because isShown may change between renders and
  // the hook order must not.
  const face = files.usePictureSource(useAppSelector(({ dashboard }) => dashboard.empPic));
  return <Image source={(isShown && face) || icons.userPlaceholder} style={styles.face} />;
}

/**
 * While loading, the card drops its padding so that the skeleton reaches the edges, and clips it
 * to the rounded corners. The negative margins of a line take back some of the layout space that
 * its minimum height adds.
 */
const styles = StyleSheet.create({
  section: { gap: size[8] },
  card: { alignItems: 'center', gap: size[8], padding: size[16], borderRadius: size[12], backgroundColor: colors.white },
  loading: { padding: 0, overflow: 'hidden' },
  // Higher than its words, for the thumb.
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size[8], minHeight: 44, marginVertical: -size[4] },
  icon: { width: size[20], height: size[20] },
  siteName: { flexShrink: 1, textAlign: 'center', color: colors.navyBlue, ...font.interBold, fontSize: size[18] },
  shiftName: { flexShrink: 1, textAlign: 'center', color: colors.text_color_grey, ...font.interMed, fontSize: size[14] },
  face: { width: size[100], height: size[100], borderRadius: size[50], backgroundColor: colors.blackFive },
});
