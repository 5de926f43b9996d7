/*
 * Asks one question with the answers Yes and No as a radio group. The component is controlled: it
 * draws the `answer` it is given and reports a press through onAnswer, so the mark moves once the
 * parent passes the new value back.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { FieldLabel } from '@/ui/kit/fields/Field';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import type { Answer } from './answers';

/**
 * The numbers are the two settled values of Answer. The third, 0, has no entry here, so an
 * unanswered question shows both circles empty, and a press can't bring it back to 0.
 */
const choices = [
  [1, 'Yes'],
  [-1, 'No'],
] as const;

interface YesOrNoProps {
  label: string;
  answer: Answer;
  /** Without it the answer can't be changed. */
  onAnswer?: (answer: Answer) => void;
  /** Stands between the question and its answers. */
  children?: ReactNode;
}

/**
 * A missing onAnswer disables both options but still shows which one is chosen. That is how a
 * filed form is read.
 */
export const YesOrNo = ({ label, answer, onAnswer, children }: YesOrNoProps) => (
  <View>
    <FieldLabel label={label} />
    {children}
    <View role="radiogroup" accessibilityLabel={label} style={styles.choices}>
      {choices.map(([value, text]) => (
        <Pressable
          key={text}
          role="radio"
          aria-checked={answer === value}
          accessibilityLabel={text}
          disabled={!onAnswer}
          onPress={() => onAnswer?.(value)}
          style={styles.choice}
        >
          <Image source={answer === value ? icons.filledCircle : icons.radioButton} style={styles.mark} />
          <Text style={texts.body}>{text}</Text>
        </Pressable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: size[32] },
  choice: { flexDirection: 'row', alignItems: 'center', gap: size[8], minHeight: size[48], minWidth: size[72] },
  mark: { width: size[24], height: size[24] },
});
