/*
 * Lets the user pick one text from a list of radio rows in a bottom sheet. The owner keeps the
 * chosen key and the open state; a pressed row only reports its key.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors, size } from '@/ui/theme';
import { OptionList } from '../filters/OptionList';
import { gradient } from '../gradient';
import { BottomSheet } from './BottomSheet';
import { SheetTitle } from './SheetTitle';

export interface PickerSheetProps {
  isOpen: boolean;
  title: string;
  /**
   * `key` identifies a row, so it must be unique; `text` is what the user sees.
   */
  options: readonly { key: string; text: string }[];
  /**
   * Without it no row is ticked.
   */
  chosen?: string;
  /** Choosing doesn't close the sheet. */
  onChoose: (key: string) => void;
  onClose: () => void;
}

/**
 * Stands in for the search handler, as the searched text here is fixed.
 */
const nothing = () => undefined;

/** One of several texts, for a field of a form. */
export function PickerSheet({ isOpen, title, options, chosen, onChoose, onClose }: PickerSheetProps) {
  const window = useWindowDimensions();
  // Room for all rows plus both faded edges, up to 60% of the window. In a window 800 high the
  // limit is 480, and a longer list scrolls inside it.
  const height = Math.min(options.length * size[48] + 2 * edge, 0.6 * window.height);
  return (
    <BottomSheet isOpen={isOpen} onClose={onClose} label={title} head={<SheetTitle title={title} onClose={onClose} />}>
      <View style={{ height }}>
        <OptionList
          look="radio"
          searchedText=""
          onSearch={nothing}
          options={options.map(({ key, text }) => ({ key, name: text }))}
          idOf={({ key }) => key}
          isTicked={({ key }) => key === chosen}
          onPress={({ key }) => onChoose(key)}
        />
        <View style={[styles.edge, styles.top]} />
        <View style={[styles.edge, styles.bottom]} />
      </View>
    </BottomSheet>
  );
}

/**
 * Counted twice in the list's height and used for both fading strips, so the two stay in step.
 */
const edge = size[10];
/**
 * White without opacity, as `transparent` means black without opacity and could tint the fade
 * grey.
 */
const clear = 'rgba(255, 255, 255, 0)';

/** The list fades where it scrolls out of sight. */
const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, right: 0, height: edge, pointerEvents: 'none' },
  top: { top: 0, ...gradient([colors.white, clear], 'to bottom') },
  bottom: { bottom: 0, ...gradient([colors.white, clear], 'to top') },
});
