/*
 * Fills its parent with a dark cover that holds a title, a text and a column of buttons. Title and
 * text form one alert, which a screen reader can announce without the buttons. It keeps no state:
 * what a press does is up to whoever passes the buttons.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { letters } from '../letters';
import { colours } from './colours';

/**
 * `text` is also the button's React key, so no two buttons of one notice may share it.
 */
interface NoticeButton {
  text: string;
  onPress(): void;
}

export interface NoticeProps {
  title: string;
  text: string;
  /** The first is the way on. */
  buttons: readonly NoticeButton[];
}

/** Says why there is no picture, with buttons for the ways out. */
export const Notice = ({ title, text, buttons }: NoticeProps) => (
  <ScrollView style={styles.cover} contentContainerStyle={styles.page}>
    <View role="alert" style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
    {buttons.map((button, index) => (
      <Pressable key={button.text} role="button" onPress={button.onPress} style={[styles.button, !index && styles.first]}>
        <Text style={[styles.label, !index && styles.firstLabel]}>{button.text}</Text>
      </Pressable>
    ))}
  </ScrollView>
);

/**
 * `flexGrow` lets the content be centred in the cover's height and still grow beyond it, where it
 * scrolls. `first` and `firstLabel` stand last in their style arrays and so override the colours
 * of `button` and `label`, which gives the first button its filled look.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colours.cover },
  page: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    padding: 24,
    gap: 12,
  },
  texts: { maxWidth: 320, marginBottom: 16, gap: 10 },
  title: { ...letters.bold, color: colours.text, fontSize: 22, lineHeight: 30, textAlign: 'center' },
  text: { ...letters.regular, color: colours.faint, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  button: {
    width: '100%',
    maxWidth: 320,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    borderWidth: 1,
    borderColor: colours.faint,
  },
  first: { backgroundColor: colours.text, borderColor: colours.text },
  label: { ...letters.semiBold, color: colours.text, fontSize: 17 },
  firstLabel: { color: colours.background },
});
