import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { Header } from '@/ui/kit/header/Header';
import { colors } from '@/ui/theme';

/** A plain page for a screen that isn't built yet: its title and a way back. */
export const planned = (title: TranslationKey): ComponentType =>
  function PlannedScreen() {
    const translate = useTranslate();
    const navigation = useNavigation();
    return (
      <View style={styles.page}>
        <Header title={translate(title)} hideBackArrow={!navigation.canGoBack()} onPress={navigation.goBack} />
      </View>
    );
  };

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.blueFive } });
