import { setKeyTranslate } from '@/languages';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';

/** It is too late to approve the request; it can still be rejected. */
export const tellLocked = () =>
  showAlertMessage(
    setKeyTranslate('fendra_app.document_center.error'),
    setKeyTranslate('fendra_app.optional_holiday.locked_error_message'),
  );
