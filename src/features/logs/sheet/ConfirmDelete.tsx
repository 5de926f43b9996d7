/*
 * Asks once more before a log is deleted. Deleting hands over to the sheet's own removal, while
 * the other two ways out leave the log alone.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { PictureAction } from '../PictureAction';
import { DeleteAction } from './DeleteAction';
import { confirmDelete } from './sheet';
import type { SheetHandle } from './useSheet';

export function ConfirmDelete({ sheet: { close, remove, change } }: { sheet: SheetHandle }) {
  const translate = useTranslate();
  // The two ways out differ: the cross closes the whole sheet, while Cancel only takes back the
  // confirmation flag in the sheet's state.
  return (
    <View style={styles.content}>
      <SheetTitle
        title={translate('fendra_app.attendance_logs.are_you_sure_want_to_delete_this_log')}
        onClose={() => close('cross')}
      />
      <DeleteAction onPress={remove} />
      <PictureAction
        text={translate('fendra_app.attendance_logs.cancel')}
        picture={icons.closeBlue}
        color={colors.primaryBlue}
        onPress={() => change(confirmDelete(false))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: size[8] },
});
