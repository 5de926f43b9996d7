import type { Ref } from 'react';
import { StyleSheet, type FlatList, type FlatListProps } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { Empty } from '@/ui/kit/page/Empty';
import { atHand } from '@/ui/kit/page/loads';
import { PagedList } from '@/ui/kit/page/PagedList';
import { icons } from '@/ui/pictures';

interface ChoiceListProps<Row> extends Required<Pick<FlatListProps<Row>, 'renderItem'>> {
  ref?: Ref<FlatList<Row>>;
  rows: readonly Row[];
  /** What an empty list says, and why it is empty when that isn't for the search. */
  nothing: TranslationKey;
  reason?: TranslationKey;
}

const idOf = ({ id }: { id: string }) => id;

/** What there is to choose from, on a page of the sheet. */
export function ChoiceList<Row extends { id: string }>({ nothing, reason, ...list }: ChoiceListProps<Row>) {
  const translate = useTranslate();
  const text = [nothing, reason].flatMap((key) => (key ? translate(key) : [])).join('\n');
  return (
    <PagedList
      {...atHand}
      {...list}
      idOf={idOf}
      initialNumToRender={7}
      role="radiogroup"
      empty={<Empty picture={icons.noDataFound} text={text} />}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
