/*
 * Offers the two tax regimes as radio buttons and hands the chosen one to onSave when the bar is
 * pressed. The choice lives in local state until then, so leaving the page or changing the year
 * drops it. The promise of onSave is returned to SubmitBar.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import type { Outcome } from '@/services/requests';
import type { Regime } from '@/store/types';
import { SubmitBar } from '@/ui/kit/page/SubmitBar';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

/**
 * The order here is the order on the screen. The id is what onSave receives; the names are
 * translation keys and are translated while drawing.
 */
const regimes: readonly { id: Regime; name: TranslationKey; subName: TranslationKey }[] = [
  {
    id: 'NEW_REGIME',
    name: 'fendra_app.tax_declaration.new_regime',
    subName: 'fendra_app.tax_declaration.sub_new_regime',
  },
  {
    id: 'OLD_REGIME',
    name: 'fendra_app.tax_declaration.old_regime',
    subName: 'fendra_app.tax_declaration.sub_old_regime',
  },
];

/** A year without a declaration begins with the choice of a regime. */
export function RegimeChooser({ onSave }: { onSave: (regime: Regime) => Promise<Outcome<unknown>> }) {
  const translate = useTranslate();
  // One regime is chosen from the start and a press can just move the choice, never clear it. That
  // is why the bar below can have isValid set without a check.
  const [chosen, setChosen] = useState<Regime>('OLD_REGIME');
  return (
    <View style={styles.page}>
      <View role="radiogroup" style={styles.choices}>
        <Text accessibilityRole="header" style={texts.title}>
          {translate('fendra_app.tax_declaration.select_tax_regimes')}
        </Text>
        {regimes.map(({ id, name, subName }) => (
          <Pressable key={id} role="radio" aria-checked={id === chosen} onPress={() => setChosen(id)} style={styles.choice}>
            <View style={styles.ring}>{id === chosen && <View style={styles.dot} />}</View>
            <View style={styles.words}>
              <Text style={texts.heading}>{translate(name)}</Text>
              <Text style={texts.detail}>{translate(subName)}</Text>
            </View>
          </Pressable>
        ))}
      </View>
      <SubmitBar submitText={translate('fendra_app.tax_declaration.save')} isValid onSubmit={() => onSave(chosen)} />
    </View>
  );
}

/**
 * flexGrow with space-between pushes the bar to the bottom when the choices leave room. The dot's
 * radius is half its width, and so is the ring's, which makes both round.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
  choices: { gap: size[24], padding: size[16] },
  choice: { flexDirection: 'row', gap: size[12] },
  ring: {
    width: size[24],
    height: size[24],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.primaryBlue,
    borderRadius: size[12],
  },
  dot: { width: size[12], height: size[12], borderRadius: size[6], backgroundColor: colors.primaryBlue },
  words: { flex: 1, gap: size[4] },
});
