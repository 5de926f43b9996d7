import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate, type Translate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, FontFamily, size } from '@/ui/theme';
import { RetryText } from './RetryText';

interface ErrorHandlerProps {
  error?: string;
  /** Takes the place of `error`. */
  getError?: () => string | undefined;
  /** Takes the place of the texts for a failing service. */
  message?: string;
  onRefresh?: () => void;
}

/** The message of a request that got no answer. */
export const networkError = 'Network Error';

function explain(failure: string | undefined, message: string | undefined, translate: Translate) {
  if (failure === networkError) {
    return {
      picture: icons.noNetwork,
      title: translate('fendra_app.issue_internet.no_internet_connection'),
      advice: translate('fendra_app.issue_internet.check_connection'),
    };
  }
  return {
    picture: icons.generalError,
    title: message || translate('fendra_app.issue_internet.server_down'),
    advice: message ? '' : translate('fendra_app.issue_internet.please_try_again'),
  };
}

export function ErrorHandler({ error, getError, message, onRefresh }: ErrorHandlerProps) {
  const translate = useTranslate();
  const { picture, title, advice } = explain(getError ? getError() : error, message, translate);
  return (
    <View style={styles.page}>
      <Image source={picture} style={styles.picture} resizeMode="contain" />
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
  picture: { width: size[160], height: size[160] },
  title: {
    marginTop: size[16],
    textAlign: 'center',
    color: colors.navyBlue,
    fontFamily: FontFamily.interSemiBold,
    fontSize: size[16],
  },
  advice: {
    marginTop: size[4],
    textAlign: 'center',
    color: colors.grey,
    fontFamily: FontFamily.interReg,
    fontSize: size[14],
  },
});
