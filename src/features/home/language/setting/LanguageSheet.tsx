/*
 * Offers the languages in a bottom slider with two heights, which the grip switches between. The
 * parent owns isOpen and hears of a pressed row through onChoose. A language other than the
 * current one leaves the sheet open, so the parent has to close it once the change is accepted.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import type { LanguageOption } from '@/store/types';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { LanguageRows } from '../LanguageRows';

interface LanguageSheetProps {
  isOpen: boolean;
  /** The name of the language in use. */
  current?: string;
  onClose: () => void;
  onChoose: (language: LanguageOption) => void;
}

export function LanguageSheet({ isOpen, current, onClose, onChoose }: LanguageSheetProps) {
  const translate = useTranslate();
  const [isModeLow, setIsModeLow] = useState(true);
  const title = translate('fendra_app.setting.select_language');
  // Sets the lower height again before closing, so a sheet closed here at 0.7 opens next at 0.34.
  const close = () => {
    setIsModeLow(true);
    onClose();
  };
  return (
    <BottomSlider
      isOpen={isOpen}
      isPotrait
      hasOwnScroll
      sliderHeight={isModeLow ? 0.34 : 0.7}
      label={title}
      onClose={close}
      outerPress={close}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={!isModeLow}
        onPress={() => setIsModeLow(!isModeLow)}
        style={styles.grip}
      >
        <Image source={icons.rectangleBar} style={styles.bar} />
      </Pressable>
      <Text accessibilityRole="header" style={texts.title}>
        {title}
      </Text>
      <LanguageRows
        isChosen={({ label }) => label === current}
        onPress={(language) => {
          // The language in use needs no answer from the service, so the sheet closes at once.
          // onChoose still has to run: if Hindi is being asked for while English is in use, a
          // press on English must take the place of Hindi.
          if (language.label === current) close();
          onChoose(language);
        }}
      />
    </BottomSlider>
  );
}

const styles = StyleSheet.create({
  grip: { alignItems: 'center', marginTop: -size[16], paddingVertical: size[16] },
  bar: { width: 73, height: 10, resizeMode: 'contain' },
});
