import { useNavigation } from '@react-navigation/native';
import type { MODULES } from './modules';

/** Opens the help answers of one part of the app. */
export function useOpenHelp(module: keyof typeof MODULES) {
  const navigation = useNavigation();
  return () => navigation.navigate('HelpAndSupportStack', { screen: 'HelpCategorySection', params: { module } });
}
