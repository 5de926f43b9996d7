/*
 * Sends an application for the optional holiday passed in the navigation params. A first
 * application lets the person pick a site, while a repeated one takes site and reason from the
 * earlier application. The form can be sent once a site is resolved. Success leads back, and a
 * refusal is shown in a way that depends on whether it carries words and whether the screen is
 * still in front.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SiteField, useSites } from '@/features/leaveSites';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { useParams } from '@/services/navigation';
import { wordsOf } from '@/services/requests';
import { Field } from '@/ui/kit/fields/Field';
import { MessageField } from '@/ui/kit/fields/MessageField';
import { RefusalDialog } from '@/ui/kit/overlays/RefusalDialog';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';
import { Form } from '@/ui/kit/page/Form';
import { Page } from '@/ui/kit/page/Page';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { callApplyLeave } from './service';
import { getHolidayString } from './holidayTexts';

const chooseSite = 'Choose site';

/**
 * Says whether a failure can explain itself. Anything that isn't an Error counts as a reason, and
 * an Error only if wordsOf finds words in it. The rest gets the general alert.
 */
const hasReason = (failure: unknown) => !(failure instanceof Error) || wordsOf(failure) !== undefined;

/** Applies for an optional holiday. After a refusal the second application is for the same site. */
export default function ApplyOptionalLeave() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const { holidayData: holiday, buttonText } = useParams<'OptionalLeaveApply'>();
  // The button text that opened the screen decides the mode, so the caller has to pass exactly
  // 're_apply' for a repeated application.
  const isReAppliedHoliday = buttonText === 're_apply';
  // The first entry is taken as the earlier application. The list can be missing or empty, and
  // then there is neither a site nor a reason to start from.
  const application = isReAppliedHoliday ? holiday.appliedHolidays?.[0] : undefined;
  const [siteChoice, setSiteChoice] = useState<string>();
  const [isListOpen, setIsListOpen] = useState(false);
  // Only the starting value: the reason of an earlier application is filled in and can still be
  // edited.
  const [reason, setReason] = useState(isReAppliedHoliday ? application?.reason : '');
  const [refusal, setRefusal] = useState<unknown>();
  const found = useSites('', siteChoice);
  // The site is looked up in the loaded list, not just taken by id. While the list is empty, or
  // when the earlier site is no longer in it, this is undefined, the form stays invalid and the
  // field reads "Choose site". In a repeated application siteChoice has no say here.
  const site = found.sites.find(({ siteId }) => siteId === (isReAppliedHoliday ? application?.siteId : found.siteId));

  async function apply() {
    if (!site) return;
    const outcome = await callApplyLeave({ holiday, siteId: site.siteId, reason, isReAppliedHoliday });
    // Read after the wait, because the person may have left the screen meanwhile. Going back then
    // would close some other screen, and a failure is told through tellFailure and not by this
    // screen's dialog.
    const isHere = navigation.isFocused();
    if ('answer' in outcome) {
      // Recorded even when the person has left, since the application went through all the same.
      createEvent('ZV_tavrel_applied_optionalholiday_success', { HolidayType: 'OPTIONAL' });
      if (isHere) navigation.goBack();
    } else if (!isHere) tellFailure(outcome.error);
    else if (hasReason(outcome.error)) setRefusal(outcome.error);
    else
      showAlertMessage(
        translate('fendra_app.document_center.error'),
        translate('fendra_app.team_page.regularisation_approvals.something_went_wrong'),
      );
  }

  const siteLabel = translate('fendra_app.login_status.site');
  return (
    <Page title={translate('fendra_app.optional_holiday.apply_optional_holiday')}>
      <Form
        submitText={translate(isReAppliedHoliday ? 'fendra_app.optional_holiday.re_apply' : 'fendra_app.leaves.applyforleave.apply')}
        submitPicture={icons.whiteForwardArrow}
        isValid={!!site}
        onSubmit={apply}
        contentStyle={styles.fields}
      >
        <Field value={translate('fendra_app.optional_holiday.optional_holiday')} />
        <Field value={getHolidayString(holiday)} />
        {isReAppliedHoliday && found.sites.length > 0 ? (
          <Field label={siteLabel} isRequired={false} value={site?.siteName ?? chooseSite} />
        ) : (
          <SiteField
            found={found}
            label={siteLabel}
            placeholder={chooseSite}
            showsSingle
            isOpen={isListOpen}
            onToggle={() => setIsListOpen(!isListOpen)}
            onSelect={(id) => {
              // Selecting also closes the list, which otherwise changes only through its toggle.
              setSiteChoice(id);
              setIsListOpen(false);
            }}
          />
        )}
        <MessageField value={reason} onChangeText={setReason} />
      </Form>
      <RefusalDialog failure={refusal} onLeave={navigation.goBack} />
    </Page>
  );
}

const styles = StyleSheet.create({ fields: { gap: size[16] } });
