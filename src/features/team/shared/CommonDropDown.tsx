import { FlatList, Image, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import type { TagRecord } from '@/store/types';
import { Search } from '@/ui/kit/fields/Search';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { FailedRow } from '@/ui/kit/page/Failed';
import type { LoadFailure } from '@/ui/kit/page/loads';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Separator } from './Separator';

type Entry = Pick<TagRecord, 'uuid' | 'name'>;

interface CommonDropDownProps<Item extends Entry> {
  list: readonly Item[];
  chosenIds: readonly string[];
  clickValue: (item: Item) => void;
  /** Several can be chosen. */
  isRightCheckBox?: boolean;
  /** Ids of those that can't be chosen now. */
  disabledTags?: readonly string[];
  /** Finds what isn't listed. */
  searchBox?: {
    placeholder: string;
    value: string;
    onChangeText: (text: string) => void;
    noResultMessage: string;
  };
  isLoading?: boolean;
  failure?: LoadFailure;
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** As many rows fit without scrolling: so few may stand in a page that scrolls by itself. */
const mostUnscrolled = 3;

/** The list that opens below a box. */
export function CommonDropDown<Item extends Entry>(props: CommonDropDownProps<Item>) {
  const { list, chosenIds, clickValue, isRightCheckBox = false, disabledTags = [], searchBox, style } = props;
  const { isLoading = false, failure = false, onRetry = () => undefined } = props;
  const rows = (
    <FlatList
      data={list}
      extraData={props}
      keyExtractor={({ uuid }) => uuid}
      scrollEnabled={list.length > mostUnscrolled}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => (
        <Row
          name={item.name}
          isChosen={chosenIds.includes(item.uuid)}
          isDisabled={disabledTags.includes(item.uuid)}
          isRightCheckBox={isRightCheckBox}
          onPress={() => clickValue(item)}
        />
      )}
      style={styles.list}
    />
  );
  return (
    <View style={[styles.frame, style]}>
      {searchBox && (
        <Search
          placeholder={searchBox.placeholder}
          searchedText={searchBox.value}
          handleOnSearch={searchBox.onChangeText}
          customStyle={styles.search}
        />
      )}
      {isLoading && <Loader type={isRightCheckBox ? 'CHECKBOX' : 'RADIO'} />}
      {!isLoading && failure && <FailedRow error={failure} onRetry={onRetry} />}
      {!isLoading && !failure && rows}
      {!isLoading && !failure && searchBox && list.length === 0 && (
        <Text style={[texts.detail, styles.note]}>{searchBox.noResultMessage}</Text>
      )}
    </View>
  );
}

const Loader = ({ type }: { type: string }) => (
  <LoaderCard loaderType={type} loaderArray={[1, 2, 3]} containerStyle={styles.loader} />
);

interface RowProps {
  name: string;
  isChosen: boolean;
  isDisabled: boolean;
  isRightCheckBox: boolean;
  onPress: () => void;
}

const Row = ({ name, isChosen, isDisabled, isRightCheckBox, onPress }: RowProps) => (
  <Pressable
    role={isRightCheckBox ? 'checkbox' : 'radio'}
    accessibilityLabel={name}
    aria-checked={isChosen}
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.row, isDisabled && styles.faded]}
  >
    {!isRightCheckBox && <Image source={isChosen ? icons.filledCircle : icons.blankCircle} style={styles.mark} />}
    <Text style={[texts.body, styles.name]}>{name}</Text>
    {isRightCheckBox && <Image source={isChosen ? icons.filledCheckBox : icons.blankCheckBox} style={styles.mark} />}
  </Pressable>
);

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.borderActiveColor,
    borderRadius: size[8],
    backgroundColor: colors.white,
    boxShadow: '0 4px 12px rgba(5, 15, 36, 0.15)',
  },
  search: { margin: size[8] },
  list: { flexGrow: 0, flexShrink: 1, maxHeight: size[192] },
  loader: { flexGrow: 0, paddingHorizontal: size[16] },
  note: { padding: size[16], textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12], minHeight: size[48], paddingHorizontal: size[16], paddingVertical: size[8] },
  faded: { opacity: 0.4 },
  mark: { width: size[24], height: size[24] },
  name: { flex: 1 },
});
