import { Image, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import type { LogRow } from '../types';
import { getLogStatusStyles, waitingStatus } from './logStatus';

/** Says that a log waits for a decision; nothing for any other. */
export function WaitingBadge({ row, style }: { row: LogRow; style?: StyleProp<ViewStyle> }) {
  const translate = useTranslate();
  const status = waitingStatus(row);
  if (!status) return null;
  const { backgroundColor, leftIcon, statusText } = getLogStatusStyles(status);
  return (
    <View style={[styles.badge, { backgroundColor }, style]}>
      <Image source={leftIcon} style={styles.icon} />
      <Text style={texts.small}>{translate(statusText)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: size[8],
    paddingHorizontal: size[12],
    paddingVertical: size[6],
    borderRadius: size[4],
  },
  icon: { width: size[16], height: size[16] },
});
