/*
 * Draws a pressable strip with the number and title in a white capsule, then the description and a
 * chevron. It holds no state, and its texts come translated from the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { gradient } from '@/ui/kit/gradient';
import { Vector, vectors } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';

interface TavrelOfflineCompProps {
  /**
   * Without a value the strip shows 0. It doesn't hide itself; CaptureBanners leaves out the empty
   * ones.
   */
  count?: number;
  /** The word after the number. */
  title?: string;
  desc?: string;
  /**
   * The gradient starts with this colour and ends in white.
   */
  gradientColor: string;
  onPress: () => void;
}

/** One banner of stored captures. */
export const TavrelOfflineComp = ({ count = 0, title = '', desc = '', gradientColor, onPress }: TavrelOfflineCompProps) => (
  <PressableRow onPress={onPress} style={[styles.strip, gradient([gradientColor, colors.white], '98deg')]}>
    <View style={styles.capsule}>
      <Text style={styles.text}>
        {count} {title}
      </Text>
    </View>
    <Text style={[styles.text, styles.desc]}>{desc}</Text>
    <Vector shapes={vectors.chevronRight} size={size[20]} color={colors.text_color_grey} />
  </PressableRow>
);

/**
 * The description takes the free width, which keeps the chevron at the far end. The strip has a
 * minimum height, so longer text can make it taller.
 */
const styles = StyleSheet.create({
  strip: {
    gap: size[10],
    minHeight: 50,
    paddingHorizontal: size[16],
    paddingVertical: size[6],
    backgroundColor: colors.white,
  },
  capsule: { paddingHorizontal: size[10], paddingVertical: size[4], borderRadius: 16, backgroundColor: colors.white },
  text: { color: colors.text_color_grey, ...font.interSemiBold, fontSize: 14 },
  desc: { flex: 1 },
});
