/*
 * Wraps `PagedList` for requests: it supplies the loading placeholder and the empty state, and
 * passes everything else on as it came.
 */
import { StyleSheet } from 'react-native';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { PagedList, type PagedListProps } from '@/ui/kit/page/PagedList';
import { size } from '@/ui/theme';
import { NoRequests } from './NoRequests';
import type { RequestStatus } from './types';

/**
 * Leaves out the two props that are set below, so a caller can't pass its own.
 */
interface RequestListProps<Row> extends Omit<PagedListProps<Row>, 'placeholder' | 'empty'> {
  status: RequestStatus;
  isFiltered: boolean;
}

/**
 * Made once, outside the component, so that each render hands over the same array.
 */
const placeholders = Array.from({ length: 4 });

export function RequestList<Row>({ status, isFiltered, ...list }: RequestListProps<Row>) {
  return (
    <PagedList
      {...list}
      placeholder={<LoaderCard loaderArray={placeholders} containerStyle={styles.placeholder} barStyle={styles.bar} />}
      empty={<NoRequests status={status} isFiltered={isFiltered} />}
    />
  );
}

const styles = StyleSheet.create({
  placeholder: { padding: size[16] },
  bar: { height: size[130] },
});
