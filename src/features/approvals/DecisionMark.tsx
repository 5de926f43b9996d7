/*
 * Shows a decision that has been made as a red cross or a green tick with its time. One flag picks
 * the layout: mark and time side by side behind a dividing line, or a mark of twice the size with
 * the time centred below it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import type { Decision } from './types';

/** What was decided, and when; larger in a sheet. */
export function DecisionMark({ decision: { isRejected, when }, isLarge }: { decision: Decision; isLarge?: boolean }) {
  const translate = useTranslate();
  // The decision isn't written out on the screen, so this text becomes the picture's label, from
  // which a screen reader learns whether it was a rejection.
  const key = isRejected ? 'fendra_app.team_page.leave_approval.rejected' : 'fendra_app.team_page.leave_approval.approved';
  return (
    <View style={isLarge ? styles.below : styles.beside}>
      <Image
        source={isRejected ? icons.crossRoundRed : icons.tickRoundGreen}
        accessibilityLabel={translate(key)}
        style={isLarge ? styles.largeMark : styles.mark}
      />
      <Text style={[texts.small, isLarge && styles.centred]}>{when}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  beside: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    paddingLeft: size[12],
    borderLeftWidth: 1,
    borderLeftColor: colors.borderColor,
  },
  below: { alignItems: 'center', gap: size[8] },
  mark: { width: size[24], height: size[24] },
  largeMark: { width: size[48], height: size[48] },
  centred: { textAlign: 'center' },
});
