import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useParams } from '@/services/navigation';
import { AppButton } from '@/ui/kit/buttons/AppButton';
import { Field } from '@/ui/kit/fields/Field';
import { InputRow } from '@/ui/kit/fields/InputRow';
import { HelpAndSupportHeader } from '@/ui/kit/header/HelpAndSupportHeader';
import { PickerSheet } from '@/ui/kit/overlays/PickerSheet';
import { AboveKeyboard } from '@/ui/kit/page/AboveKeyboard';
import { Refusal } from '@/ui/kit/page/Refusal';
import { useSending } from '@/ui/kit/page/useSending';
import { icons } from '@/ui/pictures';
import { normalScale, verticalScale } from '@/ui/theme';
import { getIssueDropdown, getModulesTranslated, getTranslatedSubModule, useOfferedModules } from '../catalogue';
import { askerOf } from '../desk/askerOf';
import { createTicket } from '../desk/createTicket';
import { issueTypeOf } from '../desk/issueTypes';
import { getZendeskData } from '../desk/newTicket';
import { onPressSubmit, onPressSubmitError } from '../pageEvents';
import { HelpPicture } from '../pictures/HelpPicture';
import { headerPicture, helpStyles } from '../widgets/helpStyles';
import { isComplete, isRequired, typedFields, type PickedKey, type TypedKey } from './fields';
import { useLeaveForHome } from './useLeaveForHome';
import { useQueryForm } from './useQueryForm';

/** Raises a ticket on the help desk. */
export default function HelpZendeskForm() {
  const translate = useTranslate();
  const params = useParams<'HelpZendeskForm'>();
  const { values, set, field, isValid, isFixed, userData, sites, pickModule } = useQueryForm(params.module, params.category);
  const modules = useOfferedModules();
  const leaveForHome = useLeaveForHome();
  const [openPicker, setOpenPicker] = useState<PickedKey>();
  const page = useRef<ScrollView>(null);
  const close = () => setOpenPicker(undefined);
  const issue = issueTypeOf(values.module, values.subCategory);

  const { isSending, failure, send } = useSending(async () => {
    if (!issue) return;
    onPressSubmit(values.module, issue.name);
    const asker = { ...askerOf(userData), email: values.email, company: values.company, phoneNumber: values.mobileNumber };
    const siteName = sites.names.includes(values.site) ? values.site : '';
    const question = { module: values.module, issue, description: values.description || 'NA', siteName };
    const { data } = await createTicket(getZendeskData(asker, question));
    if (data?.ticket?.id) return leaveForHome();
    onPressSubmitError(values.module, values.subCategory);
    return { error: translate('fendra_app.helpAndSupport.submit_error') };
  });

  const typed = (key: TypedKey) => {
    const { labelKey, placeholderKey, errorKey, ...checks } = typedFields[key];
    const isNeeded = isRequired(key, values);
    return (
      <InputRow
        {...field(key)}
        {...checks}
        label={translate(`fendra_app.helpAndSupport.${labelKey}`)}
        placeholder={translate(`fendra_app.helpAndSupport.${placeholderKey}`)}
        errorMessage={translate(`fendra_app.helpAndSupport.${errorKey}`)}
        multiline={key === 'description'}
        disabled={isFixed[key]}
        required={isNeeded}
        checkForErrors={isNeeded}
      />
    );
  };
  const pickers = {
    module: {
      label: translate('fendra_app.helpAndSupport.select_type'),
      title: translate('fendra_app.helpAndSupport.select_module'),
      value: getModulesTranslated(values.module),
      options: modules.map((key) => ({ key, text: getModulesTranslated(key) })),
      pick: pickModule,
    },
    subCategory: {
      label: translate('fendra_app.helpAndSupport.select_sub_category'),
      title: translate('fendra_app.helpAndSupport.select_subType'),
      value: getTranslatedSubModule(values.module, values.subCategory),
      options: getIssueDropdown(values.module),
      pick: (subCategory: string) => set({ subCategory }),
    },
    site: {
      label: translate('fendra_app.login_status.site'),
      title: translate('fendra_app.tavrel_and_shifts.select_site_assigned_for_the_day'),
      value: values.site,
      options: sites.names.map((name) => ({ key: name, text: name })),
      pick: (site: string) => set({ site }),
    },
  };
  const picked = (key: PickedKey) => (
    <Field
      label={pickers[key].label}
      value={pickers[key].value || '---'}
      picture={icons.downArrow}
      onPress={sites.isLoading ? undefined : () => setOpenPicker(key)}
    />
  );
  const picker = openPicker && pickers[openPicker];

  return (
    <View style={helpStyles.page}>
      <AboveKeyboard>
        <ScrollView
          ref={page}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={() => failure !== undefined && page.current?.scrollToEnd()}
          contentContainerStyle={helpStyles.content}
        >
          <HelpAndSupportHeader
            title={translate('fendra_app.helpAndSupport.raise_your_query')}
            headerImage={<HelpPicture name="Faq" size={80} style={headerPicture()} />}
          />
          <View style={[helpStyles.section, styles.form]}>
            <Text style={helpStyles.greyText}>{translate('fendra_app.helpAndSupport.raise_query_desc')}</Text>
            {typed('mobileNumber')}
            {typed('email')}
            {picked('module')}
            {picked('subCategory')}
            {sites.names.length > 0 && picked('site')}
            {typed('company')}
            {typed('description')}
            <AppButton
              text={translate('fendra_app.helpAndSupport.submit')}
              disabled={!issue || !isValid || !isComplete(values, sites.names.length > 0)}
              showIndicator={isSending}
              onClick={() => void send()}
            />
            <Refusal failure={failure} />
          </View>
        </ScrollView>
      </AboveKeyboard>
      <PickerSheet
        isOpen={picker !== undefined}
        title={picker?.title ?? ''}
        options={picker?.options ?? []}
        chosen={openPicker && values[openPicker]}
        onChoose={(key) => {
          picker?.pick(key);
          close();
        }}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: verticalScale(12), paddingTop: normalScale(24) } });
