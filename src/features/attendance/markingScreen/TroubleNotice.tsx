/*
 * Shows a card with a picture, a title, some advice and, if wanted, a button to try again.
 * `useWords` turns the kind of trouble into these words: those about the device's location are
 * written out here, while those about the network are translation keys and go through `translate`
 * first.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { Vector } from '@/ui/pictures/vector';
import type { VectorShape } from '@/ui/pictures/vector/types';
import { colors, font, size } from '@/ui/theme';
import { shapes } from '../shared/shapes';
import type { Trouble } from './useSiteLists';

/**
 * Holds finished words, ready to draw, whichever of the two tables they came from.
 */
interface Words {
  picture: readonly VectorShape[];
  title: string;
  advice: string;
}

/**
 * Plain text, not translation keys: it mustn't be passed to `translate` like the entries of
 * `noLists`.
 */
const noPosition = {
  denied: {
    title: 'Location access is denied',
    advice: 'Your site is found by the location of this device. Allow this app to use it, then try again.',
  },
  unavailable: {
    title: 'Your location can’t be found',
    advice: 'Switch on the location of this device, then try again.',
  },
  timeout: {
    title: 'Your location is taking too long',
    advice: 'Step outside or to a window, then try again.',
  },
};

/**
 * The explicit type makes the compiler check that both kinds have a title and advice, and that
 * each is a known key.
 */
const noLists: Record<'offline' | 'noAnswer', Record<'title' | 'advice', TranslationKey>> = {
  offline: {
    title: 'fendra_app.issue_internet.no_internet_connection',
    advice: 'fendra_app.select_shift.you_are_not_connected_to_internet',
  },
  noAnswer: {
    title: 'fendra_app.issue_internet.server_down',
    advice: 'fendra_app.issue_internet.please_try_again',
  },
};

function useWords(trouble: Trouble): Words {
  // Called before the early return although only the network's words need it: React requires the
  // same hooks in the same order at every render, and `trouble` can change between two of them.
  const translate = useTranslate();
  // Ruling out the two network kinds narrows `trouble` to the keys of `noPosition`. A kind added
  // to Trouble therefore needs words in one of the tables, or this lookup no longer passes strict
  // type checks.
  if (trouble !== 'offline' && trouble !== 'noAnswer') return { ...noPosition[trouble], picture: shapes.noPlace };
  const { title, advice } = noLists[trouble];
  return { title: translate(title), advice: translate(advice), picture: shapes.noNetwork };
}

/** Says why there are no lists, or why they may be old, and how to get them. */
export function TroubleNotice({ trouble, onRetry }: { trouble: Trouble; onRetry?: () => void }) {
  const translate = useTranslate();
  const { picture, title, advice } = useWords(trouble);
  // The alert role is on the words alone, so the button isn't part of what is announced. Without
  // `onRetry` there is no button.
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
 * The button has a minimum height, not a fixed one, so that large system fonts or a longer
 * translation can make it grow.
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
