import { Image, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Tappable } from '@/ui/kit/buttons/Tappable';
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
    <Tappable disabled={isEmpty} onPress={onPress} style={[styles.box, isEmpty && styles.emptyBox, customBoxStyle]}>
      <View style={styles.texts}>
        <Text style={[styles.heading, isEmpty && styles.faded]}>{heading}</Text>
        <Text style={[styles.count, isEmpty && styles.faded]}>{count}</Text>
      </View>
      {!isEmpty && <Image source={icons.darkGreyForwardArrow} style={styles.arrow} />}
    </Tappable>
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
  texts: { flex: 1, gap: size[4] },
  heading: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[14] },
  count: { color: colors.navyBlue, ...font.interBold, fontSize: size[24] },
  faded: { color: colors.text_color_grey },
  arrow: { width: size[16], height: size[16] },
});
