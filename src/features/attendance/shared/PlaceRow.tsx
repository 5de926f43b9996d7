/*
 * Draws a small picture beside a translated label, with the given value beneath it. The caller
 * names a kind, and `kinds` supplies the label and the picture that belong together, so that
 * callers pass no translation keys themselves.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { Vector } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import { shapes } from './shapes';

/**
 * `as const` with `satisfies` keeps the exact keys while checking each label against the
 * translation keys. `PlaceRow` takes its `kind` type from here, so a new entry is accepted there
 * without another change.
 */
const kinds = {
  site: { label: 'fendra_app.login_status.site', picture: shapes.place },
  shift: { label: 'fendra_app.login_status.shift', picture: shapes.shift },
  role: { label: 'fendra_app.team_page.regularisation_approvals.role', picture: shapes.role },
} as const satisfies Record<string, { label: TranslationKey; picture: object }>;

/** One line of where, when or as what somebody works. */
export function PlaceRow({ kind, value }: { kind: keyof typeof kinds; value: string }) {
  const translate = useTranslate();
  const { label, picture } = kinds[kind];
  return (
    <View style={styles.row}>
      <Vector shapes={picture} size={20} color={colors.grey} />
      <View style={styles.texts}>
        <Text style={styles.label}>{translate(label)}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: size[12] },
  texts: { flex: 1, gap: size[2] },
  label: { ...font.interReg, fontSize: size[13], color: colors.grey },
  value: { ...font.interSemiBold, fontSize: size[15], color: colors.navyBlue },
});
