import { StatusBar, View } from 'react-native';
import { useAppSelector } from '@/store';
import { STATUS_BAR_COLORS } from '@/ui/theme';
import { gradient } from '../gradient';

/** The band behind the phone's own status bar, which is see-through. */
export function CustomStatusBar() {
  const band = useAppSelector(({ user }) => user.statusBarColor);
  const isDark = band[0] === STATUS_BAR_COLORS.PRIMARY[0];
  return (
    <View style={[{ height: StatusBar.currentHeight ?? 0 }, gradient(band)]}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
    </View>
  );
}
