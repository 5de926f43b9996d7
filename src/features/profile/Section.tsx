import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

interface SectionProps {
  picture: ImageSourcePropType;
  title: string;
  children?: ReactNode;
}

export const Section = ({ picture, title, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <Image source={picture} style={styles.picture} />
      <Text accessibilityRole="header" style={texts.heading}>
        {title}
      </Text>
    </View>
    <View style={styles.line} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: size[12], padding: size[16] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  picture: { width: size[24], height: size[24], resizeMode: 'contain' },
  line: { height: 1, backgroundColor: colors.borderColor },
});
