/*
 * Shows one animated picture in the middle of an otherwise empty white page, scaled to fit its box
 * whole, with no state, text or navigation of its own.
 */
import { Image, StyleSheet, View } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

/** The moving picture of the start screen. */
export const StartPicture = () => (
  <View style={styles.page}>
    <Image source={icons.userStatusLoaderGif} style={styles.picture} resizeMode="contain" />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  picture: { width: size[180], height: size[100] },
});
