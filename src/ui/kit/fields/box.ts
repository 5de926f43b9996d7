import { colors, size } from '@/ui/theme';

/** The box around a field's value, typed or chosen. */
export const box = {
  minHeight: size[48],
  paddingHorizontal: size[12],
  paddingVertical: size[10],
  borderWidth: 1,
  borderColor: colors.textBorderColor,
  borderRadius: size[8],
  backgroundColor: colors.white,
};

/** The same with a picture beside the value. */
export const boxWithPicture = { ...box, flexDirection: 'row', alignItems: 'center', gap: size[8] } as const;
