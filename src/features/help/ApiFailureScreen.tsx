/*
 * Tells the user that a help request failed and offers a single way out, the close button. It
 * neither loads nor retries anything itself and takes no params.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, normalize, normalScale, verticalScale } from '@/ui/theme';
import { ApiFailure } from './pictures/ApiFailure';
import { HelpPicture } from './pictures/HelpPicture';
import { helpStyles } from './widgets/helpStyles';

/** Shows instead of the tickets when they couldn't be loaded. */
export default function ApiFailureScreen() {
  const translate = useTranslate();
  // Closing returns to the page below. When that is the help page, it regains focus, and its focus
  // effect loads the tickets again, which makes closing a way to retry.
  const navigation = useNavigation();
  return (
    <View style={[helpStyles.page, styles.page]}>
      <ApiFailure />
      <Text role="alert" style={[helpStyles.itemTitle, helpStyles.centred]}>
        {translate('fendra_app.helpAndSupport.request_error_msg')}
      </Text>
      <Pressable role="button" onPress={() => navigation.goBack()} style={styles.button}>
        <Text style={[helpStyles.itemTitle, styles.close]}>{translate('fendra_app.helpAndSupport.close')}</Text>
        <HelpPicture name="RedCross" size={20} />
      </Pressable>
    </View>
  );
}

/**
 * These styles come after the shared ones in each style array, so the red of "close" wins over a
 * colour in itemTitle.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: verticalScale(32), padding: normalScale(24) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalScale(8),
    paddingVertical: verticalScale(12),
    paddingHorizontal: normalScale(24),
    borderWidth: 1,
    borderColor: colors.roseRed,
    borderRadius: normalize(12),
    backgroundColor: colors.lightRedBg,
  },
  close: { color: colors.roseRed },
});
