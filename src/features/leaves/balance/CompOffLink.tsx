import { Image, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { openOutside } from '@/services/openOutside';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { useCompOffLink } from './useCompOffLink';

export function CompOffLink() {
  const translate = useTranslate();
  const link = useCompOffLink();
  if (!link) return null;
  return (
    <SmallPressable accessibilityRole="link" onPress={() => void openOutside(link)} style={styles.row}>
      <Text style={styles.text}>{translate('fendra_app.leaves.request_a_compoff')}</Text>
      <Image source={icons.rightArrowBlue} style={styles.arrow} />
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: size[4], marginHorizontal: size[16], minHeight: size[32] },
  text: { color: colors.primaryBlue, ...font.interSemiBold, fontSize: size[14] },
  arrow: { width: size[16], height: size[16], transform: [{ rotate: '-45deg' }] },
});
