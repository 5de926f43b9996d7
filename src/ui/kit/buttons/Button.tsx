/*
 * Offers two looks behind one component: a wide button with picture, loading and disabled states,
 * and a plain orange one. `Button` only picks between them and hands on the remaining props. The
 * wide one works out its title style first, because the icon's tint is taken from it.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { colors, font, normalize, normalScale, size } from '@/ui/theme';

interface ButtonProps {
  title?: string;
  onPress?: () => void;
  /** Any type but "primary" has no look of its own: `buttonWrapper` gives it one. */
  type?: string;
  disabled?: boolean;
  buttonWrapper?: StyleProp<ViewStyle>;
  icon?: ImageSourcePropType;
  iconStyles?: StyleProp<ImageStyle>;
  titleStyles?: StyleProp<TextStyle>;
  /** Shows that work is under way. The button still takes presses. */
  loading?: boolean;
  loaderIcon?: ImageSourcePropType;
  /**
   * Stands in place of the title while loading. Its default is "", so a loading button without it
   * shows no words, and `SendButton` passes the title again for that reason.
   */
  loadingMessage?: string;
  loadingStyles?: StyleProp<ImageStyle>;
  /**
   * Picks the plain orange button, which uses only `title` and `onPress`.
   */
  showNormalButton?: boolean;
}

/** A page's or a sheet's main button. `SendButton` is one that shows its work under way. */
export function Button({ showNormalButton = false, ...props }: ButtonProps) {
  return showNormalButton ? <PlainButton {...props} /> : <WideButton {...props} />;
}

function WideButton({
  title,
  onPress,
  type = 'primary',
  disabled = false,
  buttonWrapper,
  icon,
  iconStyles,
  titleStyles,
  loading = false,
  loaderIcon,
  loadingMessage = '',
  loadingStyles,
}: ButtonProps) {
  const isPrimary = type === 'primary';
  // Only a primary button fades. One of another type stops taking presses when disabled but keeps
  // its look, unless `buttonWrapper` or `titleStyles` change it.
  const isFaded = isPrimary && disabled;
  // The loader needs both `loading` and a picture. It does not replace `icon`: given both, the two
  // stand side by side, so a caller that wants one picture leaves out `icon` meanwhile.
  const loader = loading ? loaderIcon : undefined;
  const hasPicture = loader !== undefined || icon !== undefined;
  // Flattened into one object so that the final colour can be read back for the icon. With
  // `titleStyles` of { color: 'red' } on a faded button, red overrides the grey of `fadedTitle`,
  // and the icon is tinted red too. An icon that isn't faded keeps its own colours.
  const titleStyle = StyleSheet.flatten<TextStyle>([
    styles.title,
    hasPicture && styles.besidePicture,
    isFaded && styles.fadedTitle,
    titleStyles,
  ]);
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={loading}
      disabled={disabled}
      onPress={onPress}
    >
      <View style={[isPrimary && styles.primary, isFaded && styles.faded, buttonWrapper]}>
        <View style={styles.row}>
          {loader !== undefined && <Image source={loader} style={[styles.icon, loadingStyles]} />}
          {icon !== undefined && (
            <Image source={icon} tintColor={isFaded ? titleStyle.color : undefined} style={[styles.icon, iconStyles]} />
          )}
          <Text style={titleStyle}>{loading ? loadingMessage : title}</Text>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * Fills its parent's width unless the parent aligns it otherwise, and shows a press by a ripple on
 * Android.
 */
function PlainButton({ title, onPress }: ButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      android_ripple={{ color: colors.whiteForty }}
      onPress={onPress}
      style={styles.plain}
    >
      <Text style={styles.plainTitle}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  primary: {
    backgroundColor: colors.darkBlue,
    borderRadius: size[8],
    paddingVertical: size[16],
    paddingHorizontal: size[8],
    minWidth: size[100],
  },
  faded: { backgroundColor: colors.lightgrey },
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  icon: { width: size[16], height: size[16], marginRight: size[10] },
  title: {
    flexShrink: 1,
    textAlign: 'center',
    color: colors.white,
    ...font.gilRoyBold,
    fontSize: size[16],
  },
  // Keeps the second line of a long title beside the picture.
  besidePicture: { textAlign: 'left' },
  fadedTitle: { color: colors.neutralN300 },
  plain: {
    backgroundColor: colors.primaryOrange,
    borderRadius: normalize(8),
    paddingVertical: normalScale(8),
    marginTop: normalScale(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  plainTitle: {
    color: colors.white,
    ...font.interSemiBold,
    fontSize: size[16],
    lineHeight: size[24],
  },
});
