export { colors } from './colors';
export { columnWidth } from './columnWidth';
export { font } from './font';
export { FontFamily } from './fontFamily';
export { loadFonts } from './fonts/loadFonts';
export { globalStyles } from './globalStyles';
export { deviceHeight, deviceWidth, moderateScale, normalize, normalScale, verticalScale } from './scaling';
export { size, type SizeStep } from './size';
export { STATUS_BAR_COLORS } from './statusBarColors';
