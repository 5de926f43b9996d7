import { useTranslate } from '@/languages';
import { RetryText } from '@/ui/kit/feedback/RetryText';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';
import type { SheetHandle } from './useSheet';

/** The request failed for another reason than what was asked for: it can be sent again as it is. */
export function ServerError({ sheet: { answers, close, clearErrors } }: { sheet: SheetHandle }) {
  const translate = useTranslate();
  return (
    <>
      <SheetTitle title="" onClose={() => close('cross')} />
      <Notice isFailure picture={icons.errorIcon} title="Server error" text={answers.error}>
        <RetryText text={translate('fendra_app.issue_internet.try_again')} onPress={clearErrors} />
      </Notice>
    </>
  );
}
