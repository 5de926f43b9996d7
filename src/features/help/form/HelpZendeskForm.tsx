/*
 * Shows the form for a help desk question and sends it as a ticket. The route's module and
 * category start the form state, which the typed fields, the pickers and the sending hook then
 * share. Picking a module can change the offered issues and bring up a site picker, and the send
 * button stays disabled until the hook finds the form ready. A failure appears below the button.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View, type ScrollView } from 'react-native';
import { useTranslate } from '@/languages';
import { useParams } from '@/services/navigation';
import { AppButton } from '@/ui/kit/buttons/AppButton';
import { PickedField } from '@/ui/kit/fields/PickedField';
import { HelpAndSupportHeader } from '@/ui/kit/header/HelpAndSupportHeader';
import { AboveKeyboard } from '@/ui/kit/page/AboveKeyboard';
import { Refusal } from '@/ui/kit/page/Refusal';
import { RevealingScroll } from '@/ui/kit/page/RevealingScroll';
import { normalScale, verticalScale } from '@/ui/theme';
import { getIssueDropdown, getModulesTranslated, getTranslatedSubModule, useOfferedModules } from '../catalogue';
import { HeaderPicture } from '../pictures/HeaderPicture';
import { helpStyles } from '../widgets/helpStyles';
import { TypedField } from './TypedField';
import { useQueryForm } from './useQueryForm';
import { useTicket } from './useTicket';

/** Raises a ticket on the help desk. */
export default function HelpZendeskForm() {
  const translate = useTranslate();
  const params = useParams<'HelpZendeskForm'>();
  // The fields write to this one form and useTicket reads from it, so what is shown is also what
  // gets sent. The route's values are only the starting choice; both can be picked anew.
  const form = useQueryForm(params.module, params.category);
  const { values } = form;
  // Empty unless the module is attendance and sites are known. The site picker is then left out,
  // and useTicket doesn't ask for a site either, so both have to go by the same list.
  const siteNames = form.sites.names;
  // The pickers store keys and show translated texts. A key goes into the ticket and decides which
  // issues are offered, so a translated text must not be stored in its place.
  const modules = useOfferedModules();
  const { canSend, isSending, failure, send } = useTicket(form);
  // The refusal stands last on the page. Whenever the content changes its size while there is a
  // failure, the page scrolls to its end, which brings the text into view.
  const page = useRef<ScrollView>(null);
  // Gives a picker no handler while the sites load. For example, picking attendance starts a load,
  // and module, issue and site all go without one until it ends; with other modules isLoading is
  // false and the handlers stay.
  const ifLoaded = (pick: (key: string) => void) => (form.sites.isLoading ? undefined : pick);
  return (
    <View style={helpStyles.page}>
      <AboveKeyboard>
        <RevealingScroll
          ref={page}
          onContentSizeChange={() => failure !== undefined && page.current?.scrollToEnd()}
          contentContainerStyle={helpStyles.content}
        >
          <HelpAndSupportHeader
            title={translate('fendra_app.helpAndSupport.raise_your_query')}
            headerImage={<HeaderPicture name="Faq" />}
          />
          <View style={[helpStyles.section, styles.form]}>
            <Text style={helpStyles.greyText}>{translate('fendra_app.helpAndSupport.raise_query_desc')}</Text>
            <TypedField name="mobileNumber" form={form} />
            <TypedField name="email" form={form} />
            <PickedField
              label={translate('fendra_app.helpAndSupport.select_type')}
              title={translate('fendra_app.helpAndSupport.select_module')}
              value={getModulesTranslated(values.module) || '---'}
              options={modules.map((key) => ({ key, text: getModulesTranslated(key) }))}
              chosen={values.module}
              onChoose={ifLoaded(form.pickModule)}
            />
            <PickedField
              label={translate('fendra_app.helpAndSupport.select_sub_category')}
              title={translate('fendra_app.helpAndSupport.select_subType')}
              value={getTranslatedSubModule(values.module, values.subCategory) || '---'}
              options={getIssueDropdown(values.module)}
              chosen={values.subCategory}
              onChoose={ifLoaded((subCategory) => form.set({ subCategory }))}
            />
            {siteNames.length > 0 && (
              <PickedField
                label={translate('fendra_app.login_status.site')}
                title={translate('fendra_app.tavrel_and_shifts.select_site_assigned_for_the_day')}
                value={values.site || '---'}
                options={siteNames.map((name) => ({ key: name, text: name }))}
                chosen={values.site}
                onChoose={ifLoaded((site) => form.set({ site }))}
              />
            )}
            <TypedField name="company" form={form} />
            <TypedField name="description" form={form} />
            <AppButton
              isWide
              text={translate('fendra_app.helpAndSupport.submit')}
              disabled={!canSend}
              showIndicator={isSending}
              onClick={() => void send()}
            />
            <Refusal failure={failure} />
          </View>
        </RevealingScroll>
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: verticalScale(12), paddingTop: normalScale(24) } });
