/*
 * Puts a heading above its content and a thick border below, which parts the sections of a plan's
 * page. Apart from children, its props go to Heading unchanged.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/kit/page/Heading';
import { colors, size } from '@/ui/theme';

interface SectionProps extends ComponentProps<typeof Heading> {
  children: ReactNode;
}

export const Section = ({ children, ...heading }: SectionProps) => (
  <View style={styles.section}>
    <Heading {...heading} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: size[8], padding: size[16], borderBottomWidth: size[8], borderBottomColor: colors.blueFive },
});
