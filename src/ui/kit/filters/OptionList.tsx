import { FlatList, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Search } from '../fields/Search';
import { LoaderCard } from '../loaders/LoaderCard';
import { texts } from '../page/texts';

interface Option {
  name?: string;
}

interface OptionListProps<Entry extends Option> {
  placeholder: string;
  searchedText: string;
  /** Runs at every change, with the whole text. */
  onSearch: (text: string) => void;
  isLoading?: boolean;
  /** Of a `LoaderCard`. */
  loaderType?: string;
  /** Stands above the options. */
  note?: string;
  options: readonly Entry[];
  idOf: (option: Entry, index: number) => string;
  isTicked: (option: Entry) => boolean;
  onPress: (option: Entry) => void;
}

const placeholders = Array.from({ length: 5 });

/** Options with tick boxes, and a field to search them. */
export function OptionList<Entry extends Option>({
  placeholder,
  searchedText,
  onSearch,
  isLoading = false,
  loaderType,
  note,
  options,
  idOf,
  isTicked,
  onPress,
}: OptionListProps<Entry>) {
  return (
    <View style={styles.frame}>
      <Search placeholder={placeholder} searchedText={searchedText} handleOnSearch={onSearch} />
      {isLoading ? (
        <LoaderCard loaderArray={placeholders} loaderType={loaderType} />
      ) : (
        <FlatList
          data={options}
          extraData={isTicked}
          keyExtractor={idOf}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={note ? <Text style={[texts.detail, styles.note]}>{note}</Text> : null}
          renderItem={({ item }) => <OptionRow name={item.name} isTicked={isTicked(item)} onPress={() => onPress(item)} />}
        />
      )}
    </View>
  );
}

const OptionRow = ({ name, isTicked, onPress }: { name?: string; isTicked: boolean; onPress: () => void }) => (
  <Pressable role="checkbox" accessibilityLabel={name} aria-checked={isTicked} onPress={onPress} style={styles.row}>
    <Text numberOfLines={1} style={[texts.body, styles.name]}>
      {name}
    </Text>
    <Image source={isTicked ? icons.filledCheckBox : icons.blankCheckBox} style={styles.box} />
  </Pressable>
);

const styles = StyleSheet.create({
  frame: { flex: 1, gap: size[8] },
  note: { paddingVertical: size[12] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    minHeight: size[48],
    paddingHorizontal: size[8],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  name: { flex: 1 },
  box: { width: size[24], height: size[24] },
});
