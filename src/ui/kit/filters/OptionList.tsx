import { FlatList, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Search } from '../fields/Search';
import { LoaderCard } from '../loaders/LoaderCard';
import { texts } from '../page/texts';

interface Option {
  name?: string;
}

interface Look {
  role: 'checkbox' | 'radio';
  ticked: ImageSourcePropType;
  blank: ImageSourcePropType;
  /** The mark stands before the name. */
  isFirst?: boolean;
}

const looks = {
  box: { role: 'checkbox', ticked: icons.filledCheckBox, blank: icons.blankCheckBox },
  greenBox: { role: 'checkbox', ticked: icons.checkboxGreen, blank: icons.checkboxGrey },
  radio: { role: 'radio', ticked: icons.radioButtonBlue, blank: icons.radioButtonGrey },
  darkRadio: { role: 'radio', ticked: icons.filledCircle, blank: icons.blankCircle, isFirst: true },
} satisfies Record<string, Look>;

export interface OptionListProps<Entry extends Option> {
  /** Without it there is no field to search them. */
  placeholder?: string;
  searchedText: string;
  /** Runs at every change, with the whole text. */
  onSearch: (text: string) => void;
  look?: keyof typeof looks;
  isLoading?: boolean;
  /** The `loaderType` of the `LoaderCard` that shows meanwhile. */
  loaderType?: string;
  /** Stands above the options. */
  note?: string;
  options: readonly Entry[];
  /** Lets the list scroll by itself. Not for a page that scrolls. */
  scrolls?: boolean;
  idOf: (option: Entry, index: number) => string;
  /** The text of an option; its name unless said. */
  textOf?: (option: Entry) => string | undefined;
  isTicked: (option: Entry) => boolean;
  /** Can't be chosen now. */
  isOff?: (option: Entry) => boolean;
  onPress: (option: Entry) => void;
  /** Shows when there are no options. A search without a match has a text of its own. */
  emptyText?: string;
  /** Fills its parent unless said. */
  style?: StyleProp<ViewStyle>;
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
  scrolls = true,
  idOf,
  textOf = ({ name }) => name,
  isTicked,
  isOff = () => false,
  onPress,
  emptyText,
  style = styles.whole,
}: OptionListProps<Entry>) {
  const translate = useTranslate();
  const nothing = emptyText ?? (searchedText.trim() ? translate('fendra_app.team_page.leave_approval.no_results_found') : '');
  return (
    <View style={[styles.frame, style]}>
      {placeholder && <Search placeholder={placeholder} searchedText={searchedText} handleOnSearch={onSearch} />}
      {isLoading ? (
        <LoaderCard loaderArray={placeholders} loaderType={loaderType} />
      ) : (
        <FlatList
          data={options}
          extraData={isTicked}
          scrollEnabled={scrolls}
          keyExtractor={idOf}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={nothing ? <Text style={[texts.detail, styles.note, styles.centred]}>{nothing}</Text> : null}
          ListHeaderComponent={note ? <Text style={[texts.detail, styles.note]}>{note}</Text> : null}
          renderItem={({ item }) => (
            <OptionRow look={looks[look]} name={textOf(item)} isTicked={isTicked(item)} isOff={isOff(item)} onPress={() => onPress(item)} />
          )}
        />
      )}
    </View>
  );
}

interface OptionRowProps extends Option {
  look: Look;
  isTicked: boolean;
  isOff: boolean;
  onPress: () => void;
}

function OptionRow({ look: { role, ticked, blank, isFirst }, name, isTicked, isOff, onPress }: OptionRowProps) {
  const mark = <Image source={isTicked ? ticked : blank} style={styles.box} />;
  return (
    <Pressable
      role={role}
      accessibilityLabel={name}
      aria-checked={isTicked}
      disabled={isOff}
      onPress={onPress}
      style={[styles.row, isOff && styles.off]}
    >
      {isFirst && mark}
      <Text numberOfLines={3} style={[texts.body, styles.name]}>
        {name}
      </Text>
      {!isFirst && mark}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  frame: { gap: size[8] },
  note: { paddingVertical: size[12] },
  centred: { textAlign: 'center' },
  off: { opacity: 0.4 },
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
