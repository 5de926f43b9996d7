/*
 * Shows an error message in a card over a dimmed area, with one button and, if an icon is given, a
 * second one in the corner. It opens no layer of its own and has no open flag: it is a plain view
 * laid over its parent, so drawing it shows it and no longer drawing it removes it. Neither button
 * hides it by itself; both just call the owner.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType, ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, font, globalStyles, size } from '@/ui/theme';
import { Button } from '../buttons/Button';
import { PictureButton } from '../buttons/PictureButton';
import { useCover } from './useCover';

interface ErrorModalProps {
  modalErrorMsg?: string;
  btnTitle?: string;
  /**
   * Runs for the button below the message.
   */
  btnAction?: () => void;
  /**
   * Without an icon there is no corner button, and `onPress` is then never called.
   */
  icon?: ImageSourcePropType;
  onPress?: () => void;
  iconStyles?: StyleProp<ImageStyle>;
  /**
   * Applies to the heading, message and button together, not to the card around them.
   */
  modalWrapperStyles?: StyleProp<ViewStyle>;
}

/** Lies over its parent until the parent stops drawing it. */
export function ErrorModal({
  modalErrorMsg = '',
  btnTitle = '',
  btnAction,
  icon,
  onPress,
  iconStyles,
  modalWrapperStyles,
}: ErrorModalProps) {
  const translate = useTranslate();
  // The ref goes on the outermost view. Its `tabIndex` of -1 lets code focus that view without
  // making it a stop for the Tab key.
  const cover = useCover();
  return (
    <View ref={cover} tabIndex={-1} role="alertdialog" aria-modal accessibilityViewIsModal style={styles.dim}>
      <View style={styles.card}>
        {icon !== undefined && (
          <PictureButton
            picture={icon}
            label={translate('fendra_app.helpAndSupport.close')}
            onPress={onPress}
            style={styles.iconPlace}
            pictureSize={16}
            pictureStyle={iconStyles}
          />
        )}
        <View style={modalWrapperStyles}>
          <Text accessibilityRole="header" style={styles.heading}>
            {translate('fendra_app.dashboard.oops')}
          </Text>
          <Text style={styles.message}>{modalErrorMsg}</Text>
          <Button title={btnTitle} onPress={btnAction} buttonWrapper={styles.button} />
        </View>
      </View>
    </View>
  );
}

/**
 * An absolute position with full width and height covers the parent's box, not the window, so the
 * parent must be as large as the area to block.
 */
const styles = StyleSheet.create({
  dim: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.darkTransparentBlack,
    ...globalStyles.noOutline,
  },
  card: { maxWidth: '80%', backgroundColor: colors.white, borderRadius: size[20], padding: size[24] },
  iconPlace: { alignSelf: 'flex-end', marginRight: size[4], marginBottom: size[20] },
  heading: {
    textAlign: 'center',
    color: colors.navyBlue,
    ...font.gilRoyMed,
    fontSize: size[24],
    marginVertical: size[16],
  },
  message: { textAlign: 'center', color: colors.grey, ...font.gilRoyMed, fontSize: size[16] },
  button: { marginTop: size[48] },
});
