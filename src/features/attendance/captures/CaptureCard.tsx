/*
 * Draws a capture from its stored row alone, apart from the user's first name, which comes from
 * the store. Callers add what differs between their lists through the time's colour, the corner
 * and the children. The row's `session_id` gives the time, and its `site_shift` is read into the
 * two names at the foot.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { files } from '@/platform/files';
import { readSiteShift } from '@/services/offline';
import { useAppSelector } from '@/store';
import type { CaptureRow } from '@/store/types';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { PlaceRow } from '../shared/PlaceRow';
import { captureTime } from './captureTexts';

interface CaptureCardProps {
  capture: CaptureRow;
  /**
   * Colours the text only; the ground behind the time stays the same.
   */
  timeColor: string;
  /** Lies in the card's upper corner. */
  corner?: ReactNode;
  /** Stands below the time. */
  children?: ReactNode;
}

/** One stored capture: whose it is, when it was taken, and for which site and shift. */
export function CaptureCard({ capture, timeColor, corner, children }: CaptureCardProps) {
  const translate = useTranslate();
  const firstName = useAppSelector(({ user }) => user.userData.user?.firstName);
  // A capture for others carries a general label instead of a name. Any other meaning counts as
  // the user's own, and its line stays empty while the store has no user.
  const whose = capture.meaning === 'others' ? translate('fendra_app.select_shift.for_others') : firstName;
  // A hook, so it must run on every render, before anything that could return early. The
  // placeholder stands in as long as it gives null or undefined.
  const picture = files.usePictureSource(capture.image_path);
  // Read even when `site_shift` is empty; the check further down then leaves out both rows
  // together with their dividing line.
  const { siteName, shiftName } = readSiteShift(capture.site_shift);
  return (
    <View style={styles.card}>
      {corner}
      <Image source={picture ?? icons.userPlaceholder} style={styles.picture} />
      <Text style={styles.name}>{whose}</Text>
      <Text style={[styles.time, { color: timeColor }]}>{captureTime(capture.session_id)}</Text>
      {children}
      {!!capture.site_shift && (
        <View style={styles.place}>
          <PlaceRow kind="site" value={siteName} />
          <PlaceRow kind="shift" value={shiftName} />
        </View>
      )}
    </View>
  );
}

/**
 * The card centres its children, so the place block stretches itself to let its top border run the
 * full width. The picture's radius is half its size, which keeps it round.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    padding: size[20],
    borderRadius: size[16],
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(5, 15, 36, 0.1)',
  },
  picture: { width: size[72], height: size[72], borderRadius: size[36], backgroundColor: colors.blackFive },
  name: { maxWidth: '100%', textAlign: 'center', marginTop: size[10], color: colors.navyBlue, ...font.interSemiBold, fontSize: size[18] },
  time: {
    marginTop: size[8],
    paddingHorizontal: size[12],
    paddingVertical: size[4],
    borderRadius: size[16],
    backgroundColor: colors.blackFive,
    ...font.interMed,
    fontSize: size[14],
  },
  place: {
    alignSelf: 'stretch',
    gap: size[10],
    marginTop: size[16],
    paddingTop: size[16],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
  },
});
