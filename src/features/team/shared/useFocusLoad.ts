import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useReloadAfterChange } from '@/services/changes';

/**
 * Loads when the screen comes into view, when `load` changes, and when the team was changed elsewhere while the screen
 * is in view.
 */
export function useFocusLoad(load: () => void) {
  const isFocused = useIsFocused();
  useFocusEffect(load);
  useReloadAfterChange('team', () => isFocused && load());
}
