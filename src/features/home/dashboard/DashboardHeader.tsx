/*
 * Shows the dashboard's title bar, with a help button at its end when help is offered.
 */
import { Text, View } from 'react-native';
import { MODULES, useOpenHelp } from '@/features/help';
import { useTranslate } from '@/languages';
import { bar } from '@/ui/kit/header/bar';
import { HelpButton } from '@/ui/kit/header/HelpIcon';

export function DashboardHeader({ isHelpOffered }: { isHelpOffered: boolean }) {
  const translate = useTranslate();
  // Called even when no button shows, since a hook must run on every render in the same order.
  const openHelp = useOpenHelp({ page: 'Home', module: MODULES.Troubleshoot });
  return (
    <View style={bar.row}>
      <View style={bar.start}>
        <Text accessibilityRole="header" style={bar.title}>
          {translate('fendra_app.home_page.home')}
        </Text>
      </View>
      {isHelpOffered && <HelpButton onPress={openHelp} />}
    </View>
  );
}
