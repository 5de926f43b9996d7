import { useTranslate } from '@/languages';
import { explainInLines } from '@/ui/kit/feedback/explainFailure';
import { RetryText } from '@/ui/kit/feedback/RetryText';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';
import type { SheetHandle } from './useSheet';

/** Says that the request has failed, though not by the service's own refusal. It can be sent again as it is. */
export function ServerError({ sheet: { answers, close, clearErrors } }: { sheet: SheetHandle }) {
  const translate = useTranslate();
  return (
    <>
      <SheetTitle title="" onClose={() => close('cross')} />
      <Notice isFailure picture={icons.errorIcon} title="Server error" text={explainInLines(answers.error, translate)}>
        <RetryText text={translate('fendra_app.issue_internet.try_again')} onPress={clearErrors} />
      </Notice>
    </>
  );
}
