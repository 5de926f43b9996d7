/*
 * Shows the closing notice of the sheet once a request went through. The handle's flags select one
 * picture, title and text, which are translated only when drawn.
 */
import type { ImageSourcePropType } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';
import type { SheetHandle } from './useSheet';

type Message = [picture: ImageSourcePropType, title: TranslationKey, text: TranslationKey];

function messageOf({ isAppliedAtOnce, answers }: SheetHandle): Message {
  // Asked first, so a change that applies at once is never announced as waiting, whatever the
  // answer flags say.
  if (isAppliedAtOnce) {
    return [
      icons.successLogsApproved,
      'fendra_app.attendance_logs.attendance_regularised',
      'fendra_app.attendance_logs.regularised_successfully',
    ];
  }
  if (answers.isCancelled) {
    return [icons.handClapIcon, 'fendra_app.attendance_logs.cancel_request', 'fendra_app.attendance_logs.message_cancelled'];
  }
  // With neither of the cases above, a created log means a pending request; what is left is taken
  // for a deletion.
  return answers.isCreated
    ? [icons.sandTimer, 'fendra_app.attendance_logs.pending_for_approval', 'fendra_app.attendance_logs.message_pending']
    : [icons.dustbinBlue, 'fendra_app.attendance_logs.delete_request', 'fendra_app.attendance_logs.message_delete'];
}

export function DoneStep({ sheet }: { sheet: SheetHandle }) {
  const translate = useTranslate();
  const [picture, title, text] = messageOf(sheet);
  return <Notice picture={picture} pictureSize={92} title={translate(title)} text={translate(text)} />;
}
