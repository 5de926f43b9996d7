import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { RetryText } from '@/ui/kit/feedback/RetryText';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

/** Stands in for a tab whose logs couldn't be loaded. */
export function LogsError({ isOffline, onRetry }: { isOffline: boolean; onRetry: () => void }) {
  const translate = useTranslate();
  return (
    <View style={styles.page}>
      <Image source={icons.errorIcon} style={styles.picture} resizeMode="contain" />
      <View role="alert" style={styles.message}>
        <Text style={[texts.title, styles.centred]}>
          {isOffline ? translate('fendra_app.select_shift.network_error') : '500'}
        </Text>
        <Text style={[texts.detail, styles.centred]}>
          {translate(
            isOffline
              ? 'fendra_app.select_shift.you_are_not_connected_to_internet'
              : 'fendra_app.attendance_logs.oops_page_not_found',
          )}
        </Text>
      </View>
      <RetryText text={translate('fendra_app.issue_internet.try_again')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: size[16], padding: size[24] },
  picture: { width: size[160], height: size[160] },
  message: { gap: size[8] },
  centred: { textAlign: 'center' },
});
