import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { SmallPressable } from '../buttons/SmallPressable';
import { texts } from '../page/texts';

interface SheetTitleProps {
  title: string;
  onClose?: () => void;
  /** Stands before the cross. */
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
        <SmallPressable accessibilityRole="button" accessibilityLabel={translate('fendra_app.helpAndSupport.close')} onPress={onClose}>
          <Image source={icons.close} style={styles.cross} />
        </SmallPressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  title: { flex: 1 },
  cross: { width: size[24], height: size[24] },
});
