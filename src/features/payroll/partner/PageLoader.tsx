import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, size } from '@/ui/theme';

/** Keeps from the page alone: the way back stays open. */
export function PageLoader() {
  const translate = useTranslate();
  return (
    <View role="progressbar" accessibilityLabel={translate('fendra_app.tavrel_and_shifts.loading')} style={styles.cover}>
      <ActivityIndicator size="large" color={colors.primaryBlue} style={styles.box} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.black50 },
  box: { padding: size[24], borderRadius: size[10], backgroundColor: colors.white },
});
