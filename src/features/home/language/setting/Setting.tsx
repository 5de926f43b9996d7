/*
 * Shows the language in use as a row that opens a sheet with the offered ones. A choice in the
 * sheet goes to change from useLanguageChange, which asks the service. Once a language is
 * accepted, the hook calls close and sets changedTo, and that mounts the RestartPanel. If none is
 * accepted, changedTo stays unset and no restart follows.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { getPreferredLanguage } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { Header } from '@/ui/kit/header/Header';
import { Page } from '@/ui/kit/page/Page';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { languagePicture } from '../languagePictures';
import { LanguageSheet } from './LanguageSheet';
import { RestartPanel } from './RestartPanel';
import { useLanguageChange } from './useLanguageChange';

/** The app's language, which takes a restart to change. */
export default function Setting() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ user }) => user.userData.user?.language);
  const hasChoice = useAppSelector(({ user }) => user.preferedLanguageList.length > 0);
  const [showModal, setShowModal] = useState(false);
  const close = () => setShowModal(false);
  // The hook compares this name with the label of a choice, and the sheet does the same with
  // current, so name and label have to be spelt alike for the language in use to be recognised.
  const { change, changedTo } = useLanguageChange(language?.name, close);

  const onClickExistingLanguage = () => {
    createEvent('ZV_language_selection_after_settings');
    // Opens without waiting for the list. LanguageRows reads the store, so the rows appear in the
    // open sheet when the languages arrive.
    setShowModal(true);
    if (!hasChoice) void dispatch(getPreferredLanguage()); // the load at the app's start may have failed
  };
  // The whole header takes the press to go back, not just the icon. The wrapper is no
  // accessibility element and takes no focus, so a screen reader meets what is inside Header
  // instead of one large button around it.
  const header = (
    <Pressable accessible={false} focusable={false} onPress={navigation.goBack}>
      <Header
        title={translate('fendra_app.setting.setting')}
        hideBackArrow
        leftIcon={icons.iconBack}
        onPress={navigation.goBack}
      />
    </Pressable>
  );
  return (
    <Page header={header}>
      <Pressable accessibilityRole="button" onPress={onClickExistingLanguage} style={styles.row}>
        <Text style={[texts.heading, styles.title]}>{translate('fendra_app.setting.language')}</Text>
        <View style={styles.language}>
          <Image source={languagePicture(language?.code)} style={styles.flag} />
          <Text style={[texts.label, styles.name]}>{language?.name}</Text>
        </View>
      </Pressable>
      <LanguageSheet isOpen={showModal} current={language?.name} onClose={close} onChoose={change} />
      {changedTo && <RestartPanel language={changedTo} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[16],
    minHeight: size[64],
    paddingHorizontal: size[16],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  title: { flex: 1 },
  language: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  flag: { width: size[24], height: size[24], resizeMode: 'contain' },
  name: { textDecorationLine: 'underline' },
});
