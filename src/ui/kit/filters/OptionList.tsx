import { FlatList, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Search } from '../fields/Search';
import { LoaderCard } from '../loaders/LoaderCard';
import { texts } from '../page/texts';

interface Option {
  name?: string;
}

const looks = {
  box: { role: 'checkbox', ticked: icons.filledCheckBox, blank: icons.blankCheckBox },
  greenBox: { role: 'checkbox', ticked: icons.checkboxGreen, blank: icons.checkboxGrey },
  radio: { role: 'radio', ticked: icons.radioButtonBlue, blank: icons.radioButtonGrey },
} as const;

interface OptionListProps<Entry extends Option> {
  /** Without it there is no field to search them. */
  placeholder?: string;
  searchedText: string;
  /** Runs at every change, with the whole text. */
  onSearch: (text: string) => void;
  look?: keyof typeof looks;
  isLoading?: boolean;
  /** Of a `LoaderCard`. */
  loaderType?: string;
  /** Stands above the options. */
  note?: string;
  options: readonly Entry[];
  idOf: (option: Entry, index: number) => string;
  /** Its name unless said. */
  textOf?: (option: Entry) => string | undefined;
  isTicked: (option: Entry) => boolean;
  onPress: (option: Entry) => void;
}

const placeholders = Array.from({ length: 5 });

/** Options with tick boxes, and a field to search them. */
export function OptionList<Entry extends Option>({
  placeholder,
  searchedText,
  onSearch,
  look = 'box',
  isLoading = false,
  loaderType,
  note,
  options,
  idOf,
  textOf = ({ name }) => name,
  isTicked,
  onPress,
}: OptionListProps<Entry>) {
  return (
    <View style={styles.frame}>
      {placeholder && <Search placeholder={placeholder} searchedText={searchedText} handleOnSearch={onSearch} />}
      {isLoading ? (
        <LoaderCard loaderArray={placeholders} loaderType={loaderType} />
      ) : (
        <FlatList
          data={options}
          extraData={isTicked}
          keyExtractor={idOf}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={note ? <Text style={[texts.detail, styles.note]}>{note}</Text> : null}
          renderItem={({ item }) => (
            <OptionRow look={looks[look]} name={textOf(item)} isTicked={isTicked(item)} onPress={() => onPress(item)} />
          )}
        />
      )}
    </View>
  );
}

interface OptionRowProps extends Option {
  look: (typeof looks)[keyof typeof looks];
  isTicked: boolean;
  onPress: () => void;
}

const OptionRow = ({ look, name, isTicked, onPress }: OptionRowProps) => (
  <Pressable role={look.role} accessibilityLabel={name} aria-checked={isTicked} onPress={onPress} style={styles.row}>
    <Text numberOfLines={2} style={[texts.body, styles.name]}>
      {name}
    </Text>
    <Image source={isTicked ? look.ticked : look.blank} style={styles.box} />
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
