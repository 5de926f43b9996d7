/*
 * Centres a picture above a short text in whatever room the parent leaves. The caller can replace
 * the picture and the text's colour; without a colour the heading style keeps its own.
 */
import { Image, StyleSheet, Text, View, type ColorValue, type ImageSourcePropType } from 'react-native';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { texts } from './texts';

interface EmptyProps {
  text: string;
  picture?: ImageSourcePropType;
  /** Of the text. */
  color?: ColorValue;
}

/** Says that there is nothing: for a load that has succeeded. */
export const Empty = ({ text, picture = icons.rectangleError, color }: EmptyProps) => (
  <View style={styles.place}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <Text style={[texts.heading, styles.text, color !== undefined && { color }]}>{text}</Text>
  </View>
);

/**
 * The place and the picture may both shrink, so in a low parent the picture gives up height first,
 * and `contain` keeps it whole and undistorted.
 */
const styles = StyleSheet.create({
  place: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', gap: size[16], paddingVertical: size[12], paddingHorizontal: size[24] },
  picture: { flexShrink: 1, width: size[130], height: size[130] },
  text: { textAlign: 'center' },
});
