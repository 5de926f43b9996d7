/*
 * Draws the delete button with a fixed text, picture and colour, so that the form and the
 * confirmation share it; callers only set the press handler and whether it's disabled.
 */
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors } from '@/ui/theme';
import { PictureAction, type PictureActionProps } from '../PictureAction';

export function DeleteAction(press: Pick<PictureActionProps, 'disabled' | 'onPress'>) {
  const translate = useTranslate();
  return <PictureAction {...press} text={translate('fendra_app.attendance_logs.delete')} picture={icons.dustbinRed} color={colors.redSixty} />;
}
