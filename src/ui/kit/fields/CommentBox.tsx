/*
 * Wraps the platform's text input in a bordered box of fixed height. The caller's props come after
 * the defaults and can replace them, while `style` is taken out first, so that it adds to the
 * box's look.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { colors, font, size } from '@/ui/theme';

/** Takes two lines of text. */
export const CommentBox = ({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput multiline numberOfLines={2} placeholderTextColor={colors.grey} {...props} style={[styles.box, style]} />
);

const styles = StyleSheet.create({
  box: {
    height: size[64],
    padding: size[12],
    borderWidth: 1,
    borderColor: colors.textBorderColor,
    borderRadius: size[8],
    color: colors.navyBlue,
    ...font.interReg,
    fontSize: size[14],
    textAlignVertical: 'top',
  },
});
