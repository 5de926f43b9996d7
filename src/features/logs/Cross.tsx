/*
 * Draws a button that is only a picture. The picture carries no text, so the translated label is
 * what a screen reader has to announce.
 */
import { Image } from 'react-native';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

const picture = { width: size[24], height: size[24] };

export function Cross({ onPress }: { onPress: () => void }) {
  const translate = useTranslate();
  return (
    <SmallPressable accessibilityRole="button" accessibilityLabel={translate('fendra_app.helpAndSupport.close')} onPress={onPress}>
      <Image source={icons.close} style={picture} />
    </SmallPressable>
  );
}
