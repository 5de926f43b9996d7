import { Image, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';

interface BoxContainerProps {
  heading: string;
  count?: number;
  isLoading: boolean;
  onPress: () => void;
  customBoxStyle?: StyleProp<ViewStyle>;
}

/** One figure. Opens the people behind it, if there are any. */
export function BoxContainer({ heading, count = 0, isLoading, onPress, customBoxStyle }: BoxContainerProps) {
  if (isLoading) return <ShimmerLoader loaderStyle={[styles.box, customBoxStyle]} />;
  const isEmpty = count === 0;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isEmpty}
      onPress={onPress}
      style={({ pressed }) => [styles.box, isEmpty && styles.emptyBox, pressed && styles.pressed, customBoxStyle]}
    >
      <View style={styles.texts}>
        <Text style={[styles.heading, isEmpty && styles.faded]}>{heading}</Text>
        <Text style={[styles.count, isEmpty && styles.faded]}>{count}</Text>
      </View>
      {!isEmpty && <Image source={icons.darkGreyForwardArrow} style={styles.arrow} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: size[92],
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.lightBlueTwo,
  },
  emptyBox: { backgroundColor: colors.lightBlueTen },
  pressed: { opacity: 0.75 },
  texts: { flex: 1, gap: size[4] },
  heading: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[14] },
  count: { color: colors.navyBlue, ...font.interBold, fontSize: size[24] },
  faded: { color: colors.text_color_grey },
  arrow: { width: size[16], height: size[16] },
});
