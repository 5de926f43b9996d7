import { ActivityIndicator, StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { colors } from '@/ui/theme';
import { Overlay } from '../overlays/Overlay';

interface BlockingSpinnerProps {
  isShown: boolean;
  dim: ColorValue;
  boxStyle: StyleProp<ViewStyle>;
}

/** Nothing but its owner takes it away. */
export function BlockingSpinner({ isShown, dim, boxStyle }: BlockingSpinnerProps) {
  const translate = useTranslate();
  return (
    <Overlay
      isOpen={isShown}
      label={translate('fendra_app.tavrel_and_shifts.loading')}
      slideFrom={0}
      dimStyle={[styles.centred, { backgroundColor: dim }]}
    >
      <View style={[styles.box, boxStyle]}>
        <ActivityIndicator size="large" color={colors.primaryBlue} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  box: { backgroundColor: colors.white },
});
