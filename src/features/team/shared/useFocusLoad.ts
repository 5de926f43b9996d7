import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useReloadAfterChange } from '@/services/changes';

/**
 * Loads each time the screen comes into view, when what it asks for changes (a new `load`), and when a change made
 * elsewhere, such as a save that took its time, arrives while it's in view.
 */
export function useFocusLoad(load: () => void) {
  const isFocused = useIsFocused();
  useFocusEffect(load);
  useReloadAfterChange('team', () => isFocused && load());
}
