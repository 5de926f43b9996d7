/*
 * Shows a group's capture as cards, one for each key that groupFaces gives, in the order in which
 * the keys first turn up among the faces. It adds a back button of its own only when some face
 * isn't done and no card brings one.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import type { MarkingSession } from '@/store/types';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { colors } from '@/ui/theme';
import { GroupCard, hasWayBack } from './GroupCard';
import { groupFaces, isAllDone } from './groupFaces';
import { SendingFaces } from './SendingFaces';
import { useResult } from './useResult';

/** The result of a marking for others: one card for each way that it went. */
export function GroupMode({ record }: { record: MarkingSession }) {
  // LoginStatus opens this only for a record with images; the first of them is read below, so the
  // list must not be empty.
  const images = record.images!;
  const translate = useTranslate();
  // Worked out before the early return because useResult needs it, and a hook has to run on every
  // render.
  const isDone = isAllDone(images);
  const ways = useResult(record, isDone);
  if (images[0].loading) return <SendingFaces />;
  const groups = groupFaces(images);
  const types = [...groups.keys()];
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {types.map((type) => (
        <GroupCard key={type} type={type} types={types} images={groups.get(type)!} siteName={record.siteName} {...ways} />
      ))}
      {!isDone && !types.some(hasWayBack) && (
        <TextButton text={translate('fendra_app.login_status.back')} onPress={ways.onBackPress} style={styles.back} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white }, content: { flexGrow: 1 }, back: { alignSelf: 'center', margin: 16 } });
