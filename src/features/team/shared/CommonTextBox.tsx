import { Image, Pressable, StyleSheet, Text, TextInput, View, type ImageSourcePropType } from 'react-native';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, globalStyles, size } from '@/ui/theme';

interface CommonTextBoxProps {
  labelName: string;
  isLabel?: boolean;
  /** Marks what must be filled in. */
  isAstrik?: boolean;
  value?: string;
  /** The person may act on the box. */
  isAccess: boolean;
  /** The box was pressed. */
  onChangeValue: () => void;
  /** Stands at the end of a box that can be pressed. */
  sideIcon?: ImageSourcePropType;
  /** A text is typed into the box while it's open. */
  isTextInput?: boolean;
  /** The box is open: its list shows, or its text can be edited. */
  isActive?: boolean;
  onChangeText?: (text: string) => void;
  isMultiline?: boolean;
}

const longestText = 100;

/** A labelled value that can be changed in a list or by typing. */
export function CommonTextBox(props: CommonTextBoxProps) {
  const { labelName, isLabel = true, value = '', isAccess, onChangeValue, sideIcon, isTextInput = false, isActive = false } = props;
  if (!isAccess) return <ReadOnly {...props} />;
  const icon = sideIcon && <Image source={sideIcon} style={styles.icon} />;
  if (isTextInput && isActive) {
    return (
      <View style={[styles.box, styles.active]}>
        <View style={styles.texts}>
          {isLabel && <Label {...props} isSmall />}
          <TextField {...props} />
        </View>
        {icon && (
          <SmallPressable accessibilityRole="button" accessibilityLabel={labelName} aria-expanded onPress={onChangeValue}>
            {icon}
          </SmallPressable>
        )}
      </View>
    );
  }
  return (
    <Pressable
      role="combobox"
      accessibilityLabel={labelName}
      accessibilityValue={{ text: value }}
      aria-expanded={isActive}
      onPress={onChangeValue}
      style={[styles.box, isActive && styles.active]}
    >
      <View style={styles.texts}>
        {isLabel && <Label {...props} isSmall={value !== ''} />}
        {value !== '' && (
          <Text numberOfLines={isTextInput ? undefined : 2} style={texts.label}>
            {value}
          </Text>
        )}
      </View>
      {icon}
    </Pressable>
  );
}

/** Writes joined names on a line each. */
const ReadOnly = ({ value = '', isTextInput, isLabel = true, ...label }: CommonTextBoxProps) => (
  <View style={styles.lines}>
    {isLabel && <Label {...label} isSmall={value !== ''} />}
    {value !== '' &&
      (isTextInput ? [value] : value.split(', ')).map((line, index) => (
        <Text key={index} style={texts.label}>
          {line}
        </Text>
      ))}
  </View>
);

interface LabelProps extends Pick<CommonTextBoxProps, 'labelName' | 'isAstrik' | 'isActive'> {
  /** The label is small above a value, and large in place of a missing one. */
  isSmall: boolean;
}

const Label = ({ labelName, isAstrik, isActive, isSmall }: LabelProps) => (
  <Text numberOfLines={2} style={[isSmall ? texts.small : texts.detail, !isSmall && isActive && styles.activeLabel]}>
    {labelName}
    {isAstrik && <Text style={styles.star}> *</Text>}
  </Text>
);

const TextField = ({ labelName, value, onChangeText, isMultiline = true }: CommonTextBoxProps) => (
  <TextInput
    autoFocus
    accessibilityLabel={labelName}
    value={value}
    onChangeText={onChangeText}
    maxLength={longestText}
    multiline={isMultiline}
    numberOfLines={isMultiline ? 3 : 1}
    style={styles.field}
  />
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    minHeight: size[56],
    paddingHorizontal: size[12],
    paddingVertical: size[8],
    borderWidth: 1,
    borderColor: colors.textBorderColor,
    borderRadius: size[8],
    backgroundColor: colors.white,
  },
  active: { borderColor: colors.borderActiveColor },
  texts: { flex: 1, gap: size[4] },
  lines: { gap: size[4] },
  activeLabel: { color: colors.borderActiveColor },
  star: { color: colors.redBorder },
  icon: { width: size[20], height: size[20] },
  field: {
    minWidth: 0,
    padding: 0,
    color: colors.navyBlue,
    ...font.interMed,
    fontSize: size[14],
    ...globalStyles.noOutline,
  },
});
