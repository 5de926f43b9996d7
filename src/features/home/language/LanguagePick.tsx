import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { createEvent } from '@/services/events';
import { setPreferredLanguage } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsLoading } from '@/store/selectors';
import type { LanguageOption } from '@/store/types';
import { Button } from '@/ui/kit/buttons/Button';
import { Header } from '@/ui/kit/header/Header';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { languagePicture } from './languagePictures';

const english: LanguageOption = { value: 'en_IN', label: 'English(India)' };

const isShown = ({ value }: LanguageOption) => value !== 'ms_SG';

/** Asks a new person for the app's language. It starts on one that is offered. */
export function LanguagePick() {
  const dispatch = useAppDispatch();
  const offered = useAppSelector(({ user }) => user.preferedLanguageList).filter(isShown);
  const isChanging = useIsLoading('user', 'changePreferredLanguage');
  const [pressed, setPressed] = useState<LanguageOption>();
  const chosen = pressed ?? offered.find(({ value }) => value === english.value) ?? offered[0] ?? english;

  const handleChooseBaseLanguage = () => {
    createEvent('ZV_language_selection_after_login_continue');
    void dispatch(setPreferredLanguage(chosen));
  };

  return (
    <View style={styles.page}>
      <Header title="Select Language" hideBackArrow />
      <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
        {offered.map((option) => (
          <LanguageRow
            key={option.value}
            {...option}
            isChosen={option.value === chosen.value}
            onPress={() => setPressed(option)}
          />
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <Button
          title="Select Language & Continue"
          disabled={isChanging}
          loading={isChanging}
          loaderIcon={icons.buttonLoader}
          buttonWrapper={styles.button}
          onPress={handleChooseBaseLanguage}
        />
      </View>
    </View>
  );
}

interface LanguageRowProps extends LanguageOption {
  isChosen: boolean;
  onPress: () => void;
}

const LanguageRow = ({ value, label, isChosen, onPress }: LanguageRowProps) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.row, isChosen && styles.chosen, pressed && styles.pressed]}
  >
    <Image source={languagePicture(value)} style={styles.picture} resizeMode="contain" />
    <Text style={styles.label}>{label}</Text>
    <Image source={isChosen ? icons.radioButtonBlue : icons.radio} style={styles.mark} resizeMode="contain" />
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { padding: size[20], gap: size[12] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[16],
    minHeight: size[64],
    paddingHorizontal: size[16],
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: size[12],
  },
  chosen: { borderColor: colors.primaryBlue, backgroundColor: colors.blueFive },
  pressed: { opacity: 0.75 },
  picture: { width: size[32], height: size[32] },
  label: { flex: 1, color: colors.navyBlue, ...font.interMed, fontSize: size[16] },
  mark: { width: size[20], height: size[20] },
  foot: { padding: size[20] },
  button: { backgroundColor: colors.primaryBlue },
});
