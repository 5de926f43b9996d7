/*
 * Wraps any content in a bottom sheet that counts down and then asks to be closed. The countdown,
 * the cross and a press outside all lead to the same `onClose`. The sheet holds no open state of
 * its own, so it goes away when the parent answers by setting `isOpen` to false.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { texts } from '@/ui/kit/page/texts';
import { useCountdown } from '@/ui/kit/useCountdown';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

interface ClosingSheetProps {
  isOpen: boolean;
  /**
   * Has to be able to run more than once without harm, as a press and the end of the countdown can
   * both call it.
   */
  onClose: () => void;
  /** A fraction of the window's height. */
  height: number;
  /**
   * Names the sheet itself; the cross has a label of its own.
   */
  label: string;
  /** Without a background, so that the dimmed page shows through. Its picture shrinks to fit. */
  isClear?: boolean;
  children: ReactNode;
}

/** A sheet without buttons. It closes by itself after a countdown. */
export const ClosingSheet = ({ isOpen, onClose, height, label, isClear = false, children }: ClosingSheetProps) => (
  <BottomSlider
    isOpen={isOpen}
    isPotrait
    hasOwnScroll={isClear}
    sliderHeight={height}
    onClose={onClose}
    outerPress={onClose}
    label={label}
    sliderStyles={isClear && styles.clear}
    sliderBackgroundStyles={isClear && styles.dark}
  >
    <Content onClose={onClose} isClear={isClear}>
      {children}
    </Content>
  </BottomSlider>
);

/**
 * The start of the countdown, in the unit shown beside it.
 */
const seconds = 6;

/**
 * A component of its own so that the countdown belongs to the content: it begins when this mounts,
 * and each tick redraws this part and not the sheet around it.
 */
function Content({ onClose, isClear, children }: Pick<ClosingSheetProps, 'onClose' | 'isClear' | 'children'>) {
  const translate = useTranslate();
  // Gives the number left to show, and takes `onClose` for when it runs out.
  const timer = useCountdown(seconds, onClose);
  const closing = translate('fendra_app.team_page.complete_face_registration.closing_in');
  const unit = translate('fendra_app.team_page.complete_face_registration.secs');
  return (
    <View style={styles.content}>
      <PictureButton
        picture={isClear ? icons.crossWhite : icons.crossIcon}
        label={translate('fendra_app.helpAndSupport.close')}
        onPress={onClose}
        style={styles.close}
      />
      <View style={styles.body}>{children}</View>
      <Image source={isClear ? icons.loadingBarOnDark : icons.loadingBar} style={styles.bar} resizeMode="contain" />
      <Text style={[texts.detail, isClear && styles.onDark]}>{`${closing} ${timer} ${unit}...`}</Text>
    </View>
  );
}

/**
 * `body` takes the height left between the cross and the bar, so those two keep their places
 * whatever the children are.
 */
const styles = StyleSheet.create({
  clear: { backgroundColor: colors.transparent },
  dark: { backgroundColor: colors.modalOverlayColor },
  content: { flex: 1, alignItems: 'center', gap: size[8] },
  close: { alignSelf: 'flex-end', padding: size[4] },
  body: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: size[12] },
  bar: { width: size[160], height: size[8] },
  onDark: { color: colors.white },
});
