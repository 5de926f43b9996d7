/*
 * Shows stored captures in a paged list and leaves the page once none remain. The screens above it
 * hand in the rows, a header and a way to draw one row, so the same list serves waiting and
 * refused captures.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CaptureRow } from '@/store/types';
import { atHand } from '@/ui/kit/page/loads';
import { PagedList } from '@/ui/kit/page/PagedList';
import { size } from '@/ui/theme';

interface CaptureListProps {
  /** Absent until the home screen has read them. */
  captures?: CaptureRow[];
  header: ReactElement;
  renderCapture: (capture: CaptureRow) => ReactElement;
}

/** A page of stored captures. It closes with its last one. */
export function CaptureList({ captures, header, renderCapture }: CaptureListProps) {
  const navigation = useNavigation();
  // Only an array that has been read and is empty counts: undefined gives false and shows the
  // loading state, [] gives true and goes back.
  const isEmpty = captures?.length === 0;
  useEffect(() => {
    // Without a page to return to, the empty list simply stays.
    if (isEmpty && navigation.canGoBack()) navigation.goBack();
  }, [isEmpty, navigation]);
  return (
    <PagedList
      {...atHand}
      isLoading={!captures}
      rows={captures ?? []}
      idOf={({ image_id }) => String(image_id)}
      header={header}
      renderItem={({ item }) => <View style={styles.place}>{renderCapture(item)}</View>}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: size[24] },
  place: { paddingHorizontal: size[20], paddingBottom: size[16] },
});
