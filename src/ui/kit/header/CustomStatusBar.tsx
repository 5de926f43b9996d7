import { useContext } from 'react';
import { StatusBar, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useAppSelector } from '@/store';
import { STATUS_BAR_COLORS } from '@/ui/theme';
import { gradient } from '../gradient';

/** The band behind the phone's own status bar, which is transparent. The page begins below it. */
export function CustomStatusBar() {
  const band = useAppSelector(({ user }) => user.statusBarColor);
  const insets = useContext(SafeAreaInsetsContext);
  const isDark = band[0] === STATUS_BAR_COLORS.PRIMARY[0];
  return (
    <View style={[{ height: insets?.top ?? 0 }, gradient(band)]}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
    </View>
  );
}
