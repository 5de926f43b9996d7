import { Image, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { longestWord } from '@/ui/kit/longestWord';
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

const longWord = 15;

/** One figure. Opens the people behind it, if there are any. */
export function BoxContainer({ heading, count = 0, isLoading, onPress, customBoxStyle }: BoxContainerProps) {
  if (isLoading) return <ShimmerLoader loaderStyle={[styles.box, customBoxStyle]} />;
  const isEmpty = count === 0;
  const isLong = longestWord(heading) > longWord;
  return (
    <Tappable disabled={isEmpty} onPress={onPress} style={[styles.box, isLong && styles.narrow, isEmpty && styles.emptyBox, customBoxStyle]}>
      <Text style={[styles.heading, isLong && styles.small, isEmpty && styles.faded]}>{heading}</Text>
      <View style={styles.row}>
        <Text style={[styles.count, isEmpty && styles.faded]}>{count}</Text>
        {!isEmpty && <Image source={icons.darkGreyForwardArrow} style={styles.arrow} />}
      </View>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    gap: size[4],
    minHeight: size[92],
    paddingVertical: size[16],
    paddingHorizontal: size[12],
    borderRadius: size[12],
    backgroundColor: colors.lightBlueTwo,
  },
  narrow: { paddingHorizontal: size[6] },
  emptyBox: { backgroundColor: colors.lightBlueTen },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[14] },
  small: { fontSize: 11 },
  count: { color: colors.navyBlue, ...font.interBold, fontSize: size[24] },
  faded: { color: colors.text_color_grey },
  arrow: { width: size[16], height: size[16] },
});
