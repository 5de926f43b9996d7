/*
 * Shows a text with the blue info picture in a padded, rounded, light blue strip; PictureLine does
 * the arranging.
 */
import { StyleSheet } from 'react-native';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

export const InfoStrip = ({ text }: { text: string }) => <PictureLine picture={icons.infoBlue} text={text} style={styles.strip} />;

const styles = StyleSheet.create({
  strip: { padding: size[12], borderRadius: size[8], backgroundColor: colors.lightBlueTen },
});
