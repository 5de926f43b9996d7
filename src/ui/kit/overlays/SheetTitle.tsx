/*
 * Lays out the top row of a sheet: a title, whatever the caller puts beside it, and a cross. The
 * cross exists only when `onClose` is given, and a press on it does no more than call that
 * function, so whether the sheet is open stays with the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { PictureButton } from '../buttons/PictureButton';
import { texts } from '../page/texts';

interface SheetTitleProps {
  title: string;
  onClose?: () => void;
  /** Stands between the title and the cross. */
  children?: ReactNode;
}

/** Names a sheet, and closes it; without `onClose` it can't be. */
export function SheetTitle({ title, onClose, children }: SheetTitleProps) {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" style={[texts.title, styles.title]}>
        {title}
      </Text>
      {children}
      {onClose && (
        <PictureButton picture={icons.close} label={translate('fendra_app.helpAndSupport.close')} onPress={onClose} />
      )}
    </View>
  );
}

/**
 * The title takes all the width the others leave, which pushes them to the far edge and makes a
 * long title wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  title: { flex: 1 },
});
