/*
 * Puts a heading above whatever it's given, on a white padded block; the gap spaces the heading
 * and the children alike, so they need no margins for that.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={texts.heading}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: size[12], padding: size[16], backgroundColor: colors.white } });
