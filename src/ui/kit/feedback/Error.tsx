import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { ErrorHandler } from './ErrorHandler';
import { networkError } from './explainFailure';

/**
 * Says that there is no data, or that there is no connection. The kit's index exports it as `ErrorHandler`; the
 * component in the file of that name tells every failure.
 */
export function Error({ error, onRefresh }: { error?: string; onRefresh?: () => void }) {
  const translate = useTranslate();
  if (error === networkError) return <ErrorHandler error={error} onRefresh={onRefresh} />;
  return (
    <View style={styles.page}>
      <Image source={icons.rectangleError} style={styles.picture} resizeMode="contain" />
      <Text style={styles.text}>{translate('fendra_app.current_salary_details.no_data_available')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { minHeight: 400, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  picture: { width: size[160], height: size[160] },
  text: { marginTop: size[16], color: colors.grey, ...font.interMed, fontSize: size[16] },
});
