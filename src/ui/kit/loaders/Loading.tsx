/*
 * Wraps its children in a view with the progress bar role and a translated label. It has no switch
 * of its own: the owner mounts it for as long as the loading lasts.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';

interface LoadingProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Shows while something loads, and tells screen readers so. */
export function Loading({ style, children }: LoadingProps) {
  const translate = useTranslate();
  return (
    <View role="progressbar" accessibilityLabel={translate('fendra_app.tavrel_and_shifts.loading')} style={style}>
      {children}
    </View>
  );
}
