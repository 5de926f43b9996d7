import { useNavigation } from '@react-navigation/native';
import { onPressHelpIcon } from './events';
import type { MODULES } from './modules';

interface Help {
  /** Its answers open; else the help home. */
  module?: keyof typeof MODULES;
  /** What the event calls the screen; without it none is recorded. */
  page?: string;
}

export function useOpenHelp({ module, page }: Help) {
  const navigation = useNavigation();
  return () => {
    if (page) onPressHelpIcon(page);
    navigation.navigate('HelpAndSupportStack', module && { screen: 'HelpCategorySection', params: { module } });
  };
}

/** The help icon of a header: `<Page {...useHelpIcon({ page: 'Leaves', module: MODULES.Leaves })}>`. */
export const useHelpIcon = (help: Help) => ({ helpIcon: true, onPressHelpIcon: useOpenHelp(help) });
