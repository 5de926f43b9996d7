import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { TagRecord } from '@/store/types';
import { OptionList } from '@/ui/kit/filters/OptionList';
import { FailedRow } from '@/ui/kit/page/Failed';
import type { LoadFailure } from '@/ui/kit/page/loads';
import { colors, size } from '@/ui/theme';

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

/** So many rows fit without scrolling. A list of its own scroll can't lie in a page that scrolls. */
const mostUnscrolled = 3;

const nothing = () => undefined;

/** The list that opens below a box. */
export function CommonDropDown<Item extends Entry>(props: CommonDropDownProps<Item>) {
  const { list, chosenIds, clickValue, isRightCheckBox = false, disabledTags = [], searchBox, style } = props;
  const { isLoading = false, failure = false, onRetry = nothing } = props;
  return (
    <View style={[styles.frame, style]}>
      <OptionList
        look={isRightCheckBox ? 'box' : 'darkRadio'}
        placeholder={searchBox?.placeholder}
        searchedText={searchBox?.value ?? ''}
        onSearch={searchBox?.onChangeText ?? nothing}
        isLoading={isLoading}
        loaderType={isRightCheckBox ? 'CHECKBOX' : 'RADIO'}
        options={failure ? [] : list}
        scrolls={list.length > mostUnscrolled}
        idOf={({ uuid }) => uuid}
        isTicked={({ uuid }) => chosenIds.includes(uuid)}
        isOff={({ uuid }) => disabledTags.includes(uuid)}
        onPress={clickValue}
        emptyText={failure ? '' : searchBox?.noResultMessage}
        style={styles.list}
      />
      {!isLoading && failure && <FailedRow error={failure} onRetry={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    paddingHorizontal: size[8],
    borderWidth: 1,
    borderColor: colors.borderActiveColor,
    borderRadius: size[8],
    backgroundColor: colors.white,
    boxShadow: '0 4px 12px rgba(5, 15, 36, 0.15)',
  },
  list: { flexShrink: 1, maxHeight: size[257], paddingVertical: size[8] },
});
