/*
 * Centres a picture, a title, an optional text and the caller's children in a column that grows to
 * fill its parent. The words sit in a live region of their own, so a screen reader announces them
 * without the picture or the children.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { colors, size, type SizeStep } from '@/ui/theme';
import { texts } from './texts';

interface NoticeProps {
  picture: ImageSourcePropType;
  pictureSize?: SizeStep;
  title: string;
  /**
   * An empty string counts as none, so no blank line and no extra gap appear.
   */
  text?: string;
  /**
   * Makes the words an alert that interrupts a screen reader; otherwise they wait until it has
   * finished speaking.
   */
  isFailure?: boolean;
  /** Stands below the words. */
  children?: ReactNode;
}

/** Fills a page or a sheet with a picture and a few words. */
export const Notice = ({ picture, pictureSize = 160, title, text, isFailure = false, children }: NoticeProps) => (
  <View style={styles.place}>
    <Image source={picture} style={{ width: size[pictureSize], height: size[pictureSize] }} resizeMode="contain" />
    <View role={isFailure ? 'alert' : undefined} accessibilityLiveRegion={isFailure ? 'assertive' : 'polite'} style={styles.words}>
      <Text style={[texts.title, styles.centred]}>{title}</Text>
      {!!text && <Text style={[texts.detail, styles.centred]}>{text}</Text>}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size[16], padding: size[24], backgroundColor: colors.white },
  words: { gap: size[8] },
  centred: { textAlign: 'center' },
});
