import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

/** Nothing was applied for in this cycle. */
export function NoHistory({ canApply }: { canApply: boolean }) {
  const translate = useTranslate();
  const [title, advice] = canApply
    ? (['fendra_app.leaves.no_leave_history_found', 'fendra_app.leaves.you_have_not_taken_any_leaves_yet'] as const)
    : (['fendra_app.leaves.x_leaves_left', 'fendra_app.leaves.sorry_you_have_already_utilized_all_your_leaves'] as const);
  return (
    <View style={styles.place}>
      <Image source={icons.emptyLog} style={styles.picture} resizeMode="contain" />
      <Text style={[texts.heading, styles.centred]}>{translate(title).trim()}</Text>
      <Text style={[texts.detail, styles.centred]}>{translate(advice)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size[8], padding: size[24] },
  picture: { width: size[120], height: size[120] },
  centred: { textAlign: 'center' },
});
