/*
 * Fills the screen with a notice that there is no connection, under an optional bar with a back
 * arrow. NoInternetView doesn't look at the connection itself: its owner decides when to show it,
 * and a press on the retry text only runs `onRetryPress`. The way back is separate and goes from
 * BackBar straight to the navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, font } from '@/ui/theme';
import { PictureButton } from '../buttons/PictureButton';
import { RetryText } from './RetryText';

interface NoInternetViewProps {
  /** null leaves the retry text out. */
  onRetryPress?: (() => void) | null;
  /**
   * While this is empty the bar still shows, with the arrow alone; without `showHeader` the text
   * has no use.
   */
  headerText?: string;
  showHeader?: boolean;
}

/**
 * Only null hides the retry text. When `onRetryPress` is left undefined the text shows, and a
 * press on it does nothing.
 */
export function NoInternetView({ onRetryPress, headerText = '', showHeader = true }: NoInternetViewProps) {
  const translate = useTranslate();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {showHeader && <BackBar title={headerText} />}
      <View style={styles.body}>
        <Image source={icons.errorIcon} style={styles.picture} resizeMode="contain" />
        <View role="alert">
          <Text style={styles.title}>{translate('fendra_app.select_shift.network_error')}</Text>
          <Text style={styles.advice}>
            {translate('fendra_app.select_shift.you_are_not_connected_to_internet')}
          </Text>
        </View>
        {onRetryPress !== null && (
          <RetryText text={translate('fendra_app.login_status.try_again')} onPress={onRetryPress} />
        )}
      </View>
    </ScrollView>
  );
}

/**
 * `useNavigation` throws outside a navigator. Since it is called here and not in NoInternetView,
 * the view can also be used there, as long as `showHeader` is false.
 */
function BackBar({ title }: { title: string }) {
  const translate = useTranslate();
  const navigation = useNavigation();
  return (
    <View style={styles.bar}>
      <PictureButton
        picture={icons.backArrowIcon}
        label={translate('fendra_app.login_status.back')}
        onPress={navigation.goBack}
        pictureStyle={styles.arrow}
      />
      {!!title && (
        <Text accessibilityRole="header" numberOfLines={1} style={styles.barTitle}>
          {title}
        </Text>
      )}
    </View>
  );
}

/**
 * `flexGrow` lets the body fill a tall screen and centre its parts, and `minHeight` keeps it from
 * being squeezed on a low one: in a window 360 high, a bar of 80 and a body of 400 leave 120 to
 * scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 }, // a phone held sideways has too little room for all of it
  bar: { flexDirection: 'row', alignItems: 'flex-end', minHeight: 80, paddingHorizontal: 16, paddingBottom: 8 },
  arrow: { width: 24, height: 24, marginBottom: 6 },
  barTitle: { flexShrink: 1, marginLeft: 16, color: colors.black, ...font.poppinsBold, fontSize: 24 },
  body: { flexGrow: 1, minHeight: 400, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  picture: { width: 160, height: 160 },
  title: {
    marginTop: 16,
    textAlign: 'center',
    color: colors.navyBlue,
    ...font.interSemiBold,
    fontSize: 18,
  },
  advice: { marginTop: 8, textAlign: 'center', color: colors.grey, ...font.interReg, fontSize: 14 },
});
