import { Text, View } from 'react-native';
import { MODULES, onPressHelpIcon, useOpenHelp } from '@/features/help';
import { useTranslate } from '@/languages';
import { bar } from '@/ui/kit/header/bar';
import { HelpButton } from '@/ui/kit/header/HelpIcon';

export function DashboardHeader({ isHelpOffered }: { isHelpOffered: boolean }) {
  const translate = useTranslate();
  const openHelp = useOpenHelp(MODULES.Troubleshoot);
  const onPress = () => {
    onPressHelpIcon('Home');
    openHelp();
  };
  return (
    <View style={bar.row}>
      <View style={bar.start}>
        <Text accessibilityRole="header" style={bar.title}>
          {translate('fendra_app.home_page.home')}
        </Text>
      </View>
      {isHelpOffered && <HelpButton onPress={onPress} />}
    </View>
  );
}
