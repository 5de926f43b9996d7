import { useNavigation } from '@react-navigation/native';
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme';
import { Header } from '../header/Header';

interface PageProps extends Omit<ComponentProps<typeof Header>, 'onPress'> {
  /** Takes the place of the blue bar with title and back arrow. */
  header?: ReactElement;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A screen: its header, and below it a `PageBody` (one record), a `PagedList` or a `Form`. Each of the three shows by
 * itself that it loads, failed or is empty.
 */
export function Page({ header, style, children, ...bar }: PageProps) {
  const navigation = useNavigation();
  return (
    <View style={[styles.page, style]}>
      {header ?? <Header hideBackArrow={!navigation.canGoBack()} onPress={navigation.goBack} {...bar} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
