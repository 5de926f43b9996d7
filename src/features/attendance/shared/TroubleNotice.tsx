/*
 * Shows a card with a picture, a title and advice for one trouble, and a button to try again if
 * the caller can do so. The words and the picture come from `useWords`, so this component only
 * lays them out. The retry itself is left to `onRetry`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Vector } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import { useWords, type Trouble } from './troubles';

/** Says why there are no lists, or why they may be old, and how to get them. */
export function TroubleNotice({ trouble, onRetry }: { trouble: Trouble; onRetry?: () => void }) {
  const translate = useTranslate();
  // Already translated; only the button's text is looked up here, as it's the same for each
  // trouble.
  const { picture, title, advice } = useWords(trouble);
  return (
    <View style={styles.card}>
      <Vector shapes={picture} size={28} color={colors.warningTextColor} />
      <View role="alert" style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.advice}>{advice}</Text>
      </View>
      {onRetry && (
        <Pressable accessibilityRole="button" onPress={onRetry} style={styles.button}>
          <Text style={styles.buttonText}>{translate('fendra_app.issue_internet.try_again')}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The font is spread before `fontSize`, so the size named here holds whatever the font's style
 * contains. The button stretches across the card, although the card centres its other children.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: size[12],
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.lightYellowBackground,
  },
  words: { gap: size[4] },
  title: { textAlign: 'center', color: colors.navyBlue, ...font.interBold, fontSize: size[16] },
  advice: { textAlign: 'center', color: colors.text_color_grey, ...font.interReg, fontSize: size[14] },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: size[48],
    padding: size[8],
    borderRadius: size[8],
    backgroundColor: colors.navyBlue,
  },
  buttonText: { color: colors.white, ...font.interSemiBold, fontSize: size[16] },
});
