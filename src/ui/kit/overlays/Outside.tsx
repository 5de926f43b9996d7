import { Pressable, StyleSheet, type ColorValue } from 'react-native';

interface OutsideProps {
  onPress?: () => void;
  color?: ColorValue;
}

/** The area around the content of a layer. Only a finger or a mouse can press it; keys and screen readers skip it. */
export const Outside = ({ onPress, color }: OutsideProps) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    testID="outside"
    onPress={onPress}
    style={[StyleSheet.absoluteFill, { cursor: 'auto', backgroundColor: color }]}
  />
);
