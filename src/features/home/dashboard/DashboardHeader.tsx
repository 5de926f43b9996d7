import { StyleSheet, Text, View } from 'react-native';
import { MODULES, onPressHelpIcon, useOpenHelp } from '@/features/help';
import { useTranslate } from '@/languages';
import { HelpButton } from '@/ui/kit/header/HelpIcon';
import { colors, font, size } from '@/ui/theme';

export function DashboardHeader({ isHelpOffered }: { isHelpOffered: boolean }) {
  const translate = useTranslate();
  const openHelp = useOpenHelp(MODULES.Troubleshoot);
  const onPress = () => {
    onPressHelpIcon('Home');
    openHelp();
  };
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" style={styles.title}>
        {translate('fendra_app.home_page.home')}
      </Text>
      {isHelpOffered && <HelpButton onPress={onPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: size[56],
    paddingHorizontal: size[20],
    backgroundColor: colors.primaryBlue,
  },
  title: { color: colors.white, ...font.interSemiBold, fontSize: size[18] },
});
