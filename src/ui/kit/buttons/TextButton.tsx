/*
 * Puts link-styled text into a `SmallPressable`, so presses just beside the words count as well.
 * `textStyle` comes after the link style and can override it, and a passed role replaces "button".
 */
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { texts } from '../page/texts';
import { SmallPressable } from './SmallPressable';
import type { SmallPressableProps } from './smallPressable.types';

interface TextButtonProps extends Omit<SmallPressableProps, 'children'> {
  text: string;
  textStyle?: StyleProp<TextStyle>;
}

/** Words to press, without a frame. */
export const TextButton = ({ text, textStyle, ...press }: TextButtonProps) => (
  <SmallPressable accessibilityRole="button" {...press}>
    <Text style={[texts.link, textStyle]}>{text}</Text>
  </SmallPressable>
);
