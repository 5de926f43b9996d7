import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { explainFailure, isKnownCause, networkError } from './explainFailure';
import { RetryText } from './RetryText';

interface ErrorHandlerProps {
  error?: string;
  /** Takes the place of `error`. */
  getError?: () => string | undefined;
  /** Takes the place of the texts for a failing service. */
  message?: string;
  onRefresh?: () => void;
}

/**
 * Tells what went wrong, on the whole screen. Not the `ErrorHandler` of the kit's index: that is `Error`, which says
 * that there is no data.
 */
export function ErrorHandler({ error, getError, message, onRefresh }: ErrorHandlerProps) {
  const translate = useTranslate();
  const cause = getError ? getError() : error;
  const isOffline = cause === networkError;
  const { title, advice } = explainFailure(isKnownCause(cause) ? cause : message, translate);
  return (
    <View style={styles.page}>
      <Image source={isOffline ? icons.noNetwork : icons.generalError} style={styles.picture} resizeMode="contain" />
      <View role="alert">
        <Text style={styles.title}>{title}</Text>
        {!!advice && <Text style={styles.advice}>{advice}</Text>}
      </View>
      <RetryText text={translate('fendra_app.issue_internet.try_again')} onPress={onRefresh} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: size[16], backgroundColor: colors.white },
  picture: { flexShrink: 1, width: size[160], height: size[160] },
  title: {
    marginTop: size[16],
    textAlign: 'center',
    color: colors.navyBlue,
    ...font.interSemiBold,
    fontSize: size[16],
  },
  advice: {
    marginTop: size[4],
    textAlign: 'center',
    color: colors.grey,
    ...font.interReg,
    fontSize: size[14],
  },
});
