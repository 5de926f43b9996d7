/*
 * Fills the list's empty place with a picture and two translated texts that tell the person no
 * plan is assigned yet.
 */
import { useTranslate } from '@/languages';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';

export function NoPlansError() {
  const translate = useTranslate();
  return (
    <Notice
      picture={icons.rectangleError}
      pictureSize={130}
      title={translate('fendra_app.insurance.no_plans_assigned_yet')}
      text={translate('fendra_app.insurance.this_was_not_what_you_are_looking_for_but_you_can_always_search_again')}
    />
  );
}
