import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, font } from '@/ui/theme';

/** A component in one of its states, under what that state is called. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.sample}>
    <Text style={styles.name}>{name}</Text>
    {children}
  </View>
);

/** Sample content for a component. */
export const Filling = ({ children }: { children: ReactNode }) => <Text style={styles.filling}>{children}</Text>;

const styles = StyleSheet.create({
  sample: { marginBottom: 20 },
  name: { marginBottom: 6, color: colors.grey, ...font.interReg, fontSize: 11 },
  filling: { marginVertical: 10, color: colors.navyBlue, ...font.interReg, fontSize: 14 },
});
