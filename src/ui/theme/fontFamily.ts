/**
 * Maps short keys to typeface names; `font` reads the weight after the hyphen, and takes a name
 * without one as Regular.
 */
export const FontFamily = {
  poppinsBold: 'Poppins-Bold',
  poppinsReg: 'Poppins-Regular',
  poppinsMed: 'Poppins-Medium',
  poppinsSemBold: 'Poppins-SemiBold',
  inter: 'Inter',
  interBold: 'Inter-Bold',
  interMed: 'Inter-Medium',
  interSemiBold: 'Inter-SemiBold',
  interReg: 'Inter-Regular',
  gilRoyMed: 'Gilroy-Medium',
  gilRoy: 'Gilroy',
  gilRoyBold: 'Gilroy-Bold',
} as const;
