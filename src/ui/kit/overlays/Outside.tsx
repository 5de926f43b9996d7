import { Pressable, StyleSheet, type ColorValue } from 'react-native';

interface OutsideProps {
  onPress?: () => void;
  color?: ColorValue;
}

/** What lies around the content of a layer, for a finger or a mouse alone: keys and screen readers pass it by. */
export const Outside = ({ onPress, color }: OutsideProps) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    testID="outside"
    onPress={onPress}
    style={[StyleSheet.absoluteFill, { cursor: 'auto', backgroundColor: color }]}
  />
);
