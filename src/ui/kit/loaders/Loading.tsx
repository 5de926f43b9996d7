import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';

interface LoadingProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Stands in for what is on its way, and says so to a screen reader. */
export function Loading({ style, children }: LoadingProps) {
  const translate = useTranslate();
  return (
    <View role="progressbar" accessibilityLabel={translate('fendra_app.tavrel_and_shifts.loading')} style={style}>
      {children}
    </View>
  );
}
