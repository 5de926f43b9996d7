/*
 * Puts a warning picture and the given error text on one line with the alert role, and keeps a
 * margin below, before the field it concerns.
 */
import { StyleSheet } from 'react-native';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

/** Says what is wrong with the field below. */
export const Warning = ({ text }: { text: string }) => (
  <PictureLine role="alert" picture={icons.warningRed} pictureSize={16} text={text} textStyle={texts.error} style={styles.row} />
);

const styles = StyleSheet.create({ row: { marginBottom: size[12] } });
