/*
 * Shows in a few coloured chips what a request would change. An update is compared side by side
 * and gives a chip for each part that differs, a deletion gives a fixed one, and other actions
 * give none. Picking the chips is kept apart from drawing them, so it can be tested without a
 * screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import type { ApprovalLogItem } from '@/store/types';
import { colors, font, size } from '@/ui/theme';
import { compareLogs } from '../logTexts';

type Word = 'role' | 'time' | 'shift' | 'log' | 'update' | 'change' | 'delete';

/**
 * The return type lets the compiler check that a translation key exists for each of the words.
 */
const wordKey = (word: Word): TranslationKey => `fendra_app.team_page.regularisation_approvals.${word}`;

/**
 * The subject is both the name of a part in the comparison and the word on the chip, so it has to
 * match the two. Chips appear in this order.
 */
const chips = [
  { subject: 'role', verb: 'update', backgroundColor: colors.orangeFifty },
  { subject: 'time', verb: 'update', backgroundColor: colors.greyThirteen },
  { subject: 'shift', verb: 'change', backgroundColor: colors.primaryYellow },
] as const;

const deletion = { subject: 'log', verb: 'delete', backgroundColor: colors.lightPink } as const;

/** The changed parts of a log. With more than one there is no room for verbs. */
export function chipsOf({ action, oldLog, regularisedLog }: ApprovalLogItem) {
  if (action === 'DELETE') return [{ ...deletion, words: [deletion.subject, deletion.verb] }];
  if (action !== 'UPDATE') return [];
  const changes = compareLogs(oldLog, regularisedLog);
  const changed = chips.filter(({ subject }) => changes[subject]);
  // A changed time alone reads "time update"; a changed role and shift read "role" and "shift".
  return changed.map((chip) => ({ ...chip, words: changed.length > 1 ? [chip.subject] : [chip.subject, chip.verb] }));
}

export function ChangeChips({ item }: { item: ApprovalLogItem }) {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      {chipsOf(item).map(({ subject, words, backgroundColor }) => (
        <Text key={subject} style={[styles.chip, { backgroundColor }]}>
          {words.map((word) => translate(wordKey(word))).join(' ')}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: size[4], maxWidth: '40%' },
  chip: {
    overflow: 'hidden',
    paddingHorizontal: size[8],
    paddingVertical: size[2],
    borderRadius: size[10],
    color: colors.navyBlue,
    ...font.interMed,
    fontSize: size[12],
  },
});
