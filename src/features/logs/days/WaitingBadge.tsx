/*
 * Turns the waiting status of a log into a coloured line with an icon, and renders nothing for a
 * settled log.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import type { LogRow } from '../types';
import { getLogStatusStyles, waitingStatus } from './logStatus';

/** Says that a log waits for a decision; nothing for any other. */
export function WaitingBadge({ row, style }: { row: LogRow; style?: StyleProp<ViewStyle> }) {
  const translate = useTranslate();
  // Either PENDING, from the review of a worked day off, or AWAITING_APPROVAL, from a request;
  // both have the same look. The return for undefined has to come before the look is fetched,
  // since getLogStatusStyles answers an unknown status with the approved one.
  const status = waitingStatus(row);
  if (!status) return null;
  const { backgroundColor, leftIcon, statusText } = getLogStatusStyles(status);
  return (
    <PictureLine
      picture={leftIcon}
      pictureSize={16}
      text={translate(statusText)}
      textStyle={texts.small}
      style={[styles.badge, { backgroundColor }, style]}
    />
  );
}

const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start', paddingHorizontal: size[12], paddingVertical: size[6], borderRadius: size[4] },
});
