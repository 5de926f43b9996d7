/*
 * Shows the word InSights in the middle of a plain page, without a header or translation.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/ui/theme';

const InSights = () => (
  <View style={styles.page}>
    <Text>InSights</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.blueFive },
});

export default InSights;
