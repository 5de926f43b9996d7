/*
 * Fills the page while a capture is being sent, with a loading picture over a skeleton card. It
 * takes no props and reads no state, so the result screens can return it before they have anything
 * to show.
 */
import { Image, StyleSheet, View } from 'react-native';
import { SkeletalLoader } from '@/ui/kit/loaders/SkeletalLoader';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

export const SendingFaces = () => (
  <View style={styles.page}>
    <Image source={icons.loadingBar} style={styles.loader} resizeMode="contain" />
    <SkeletalLoader type="nextShiftCard" contentConfig={{ title: 0, content: 1 }} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: size[16], backgroundColor: colors.white },
  loader: { height: 40, aspectRatio: 1, maxWidth: '100%' },
});
