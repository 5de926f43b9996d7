import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { letters } from '../../letters';
import { colours } from '../colours';
import type { Hint } from '../hint';

/** In ms. Faces come and go between frames, so a hint shows only once it has stayed this long. */
const settlingTime = 350;

function useSettled(hint: Hint): Hint {
  const [settled, setSettled] = useState(hint);
  const { text, more } = hint;
  useEffect(() => {
    const timer = setTimeout(() => setSettled({ text, more }), settlingTime);
    return () => clearTimeout(timer);
  }, [text, more]);
  return settled;
}

export function HintLine({ hint, isBusy }: { hint: Hint; isBusy: boolean }) {
  const { text, more } = useSettled(hint);
  return (
    <View aria-live="polite" style={styles.panel}>
      {isBusy && <ActivityIndicator color={colours.text} />}
      <Text style={styles.text}>{text}</Text>
      {!!more && <Text style={styles.more}>{more}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  // High enough for most hints, so that the picture above keeps its size.
  panel: { justifyContent: 'center', minHeight: 80, maxWidth: 420, gap: 6 },
  text: { ...letters.semiBold, color: colours.text, fontSize: 18, lineHeight: 25, textAlign: 'center' },
  more: { ...letters.regular, color: colours.faint, fontSize: 15, lineHeight: 21, textAlign: 'center' },
});
