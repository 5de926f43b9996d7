import { Pressable, StyleSheet, Text, View } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { InputTextField } from '../fields/InputTextField';

const choices = [
  { label: 'Yes', value: true },
  { label: 'No', value: false },
];

interface MetroChoiceProps {
  label: string;
  /** "" while nothing is chosen. */
  value: boolean | '';
  isOpen: boolean;
  onToggle: () => void;
  onSelect: (value: boolean) => void;
}

/** Whether the rented home lies in a metropolis. The list floats over the fields below. */
export const MetroChoice = ({ label, value, isOpen, onToggle, onSelect }: MetroChoiceProps) => (
  <View style={isOpen && styles.above}>
    <InputTextField
      label={label}
      value={choices.find((choice) => choice.value === value)?.label ?? ''}
      rightIcon={icons.downArrow}
      isOpen={isOpen}
      onPress={onToggle}
    />
    {isOpen && (
      <View style={styles.list}>
        {choices.map((choice) => {
          const isChosen = choice.value === value;
          return (
            <Pressable
              key={choice.label}
              role="option"
              aria-selected={isChosen}
              onPress={() => onSelect(choice.value)}
              style={[styles.row, isChosen && styles.chosen]}
            >
              <Text style={[texts.body, isChosen && styles.chosenText]}>{choice.label}</Text>
            </Pressable>
          );
        })}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  list: {
    position: 'absolute',
    top: size[56],
    width: '100%',
    maxHeight: size[163],
    borderRadius: size[8],
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(5, 15, 36, 0.2)',
  },
  row: { padding: size[12], borderBottomWidth: 1, borderBottomColor: colors.blackFive },
  chosen: { backgroundColor: colors.blueFive },
  chosenText: { color: colors.primaryBlue, ...font.interSemiBold },
});
