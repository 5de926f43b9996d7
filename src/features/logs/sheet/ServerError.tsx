import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { RetryText } from '@/ui/kit/feedback/RetryText';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import type { SheetHandle } from './useSheet';

/** The request failed for another reason than what was asked for: it can be sent again as it is. */
export function ServerError({ sheet: { answers, close, clearErrors } }: { sheet: SheetHandle }) {
  const translate = useTranslate();
  return (
    <>
      <SheetTitle title="" onClose={() => close('cross')} />
      <View style={styles.middle}>
        <Image source={icons.errorIcon} style={styles.picture} resizeMode="contain" />
        <View role="alert">
          <Text style={[texts.title, styles.text]}>Server error</Text>
          <Text style={[texts.detail, styles.text]}>{answers.error}</Text>
        </View>
        <RetryText text={translate('fendra_app.issue_internet.try_again')} onPress={clearErrors} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: size[16] },
  picture: { width: size[160], height: size[160] },
  text: { textAlign: 'center' },
});
