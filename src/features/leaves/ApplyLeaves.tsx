import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { SiteField, useSites } from '@/features/leaveSites';
import { useTranslate } from '@/languages';
import type { PickedDocument } from '@/platform/documentPicker';
import { readDate } from '@/services/dates';
import { useParams } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import { ChoiceField } from '@/ui/kit/fields/ChoiceField';
import { Field } from '@/ui/kit/fields/Field';
import { MessageField } from '@/ui/kit/fields/MessageField';
import { Form } from '@/ui/kit/page/Form';
import { Page } from '@/ui/kit/page/Page';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { atomicStyles } from '@/ui/theme/atomicStyles';
import { DocumentField } from './apply/DocumentField';
import { leaveTypesOf, type LeaveTypeOption } from './apply/leaveTypes';
import { PartOfDayFields, type PartOfDay } from './apply/PartOfDayFields';
import { PendingView } from './apply/PendingView';
import { useSubmission } from './apply/useSubmission';
import { translateLeaveName } from './leaveNames';
import { useQuota } from './useQuota';

type OpenList = 'type' | 'site' | keyof PartOfDay;

/** Applies for a leave of the signed-in person, or of the team member it is opened for. */
export default function ApplyLeaves() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const { empId = '', startDate, endDate: lastDay } = useParams<'ApplyLeaves'>();
  const endDate = startDate && lastDay && lastDay < startDate ? undefined : lastDay;
  const { isHierarchicalViewEnabled = false, daysToEditRosterHistory } = useAppSelector(selectOrgConfig);

  const [openList, setOpenList] = useState<OpenList>();
  const [typeName, setTypeName] = useState<string>();
  const [siteChoice, setSiteChoice] = useState<string>();
  const [part, setPart] = useState<PartOfDay>({ duration: 'FULL_DAY', slot: 'FIRST_HALF' });
  const [message, setMessage] = useState('');
  const [document, setDocument] = useState<PickedDocument>();

  const { quota } = useQuota(empId);
  const types = quota ? leaveTypesOf(quota, daysToEditRosterHistory) : [];
  const type = types.find(({ name }) => name === typeName);
  const found = useSites(empId, siteChoice);
  const { siteId } = found;
  const submission = useSubmission(empId);

  const isForOthers = !!empId;
  const application =
    type && siteId && startDate && endDate && (document || !type.isDocumentMandate)
      ? { type, siteId, startDate, endDate, ...part, message, document, isForOthers }
      : undefined;

  const close = () => setOpenList(undefined);
  const toggle = (list: OpenList) => setOpenList(openList === list ? undefined : list);
  const pickDay = (isStart: boolean) => () =>
    navigation.navigate('LeaveDateSelection', { startDate, endDate, isStart, backDatedDays: type?.backDatedDays ?? 0 });
  const dayField = (label: string, day: string | undefined, isStart: boolean) => (
    <Field
      hasLabelInside
      label={label}
      isRequired={false}
      value={readDate(day)?.format('DD-MM-YYYY')}
      picture={icons.outlinedOrangeCalendar}
      onPress={pickDay(isStart)}
    />
  );

  if (submission.isSent)
    return (
      <PendingView isApproved={isForOthers && isHierarchicalViewEnabled} failure={submission.failure} onLeave={submission.leave} />
    );
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.page}>
      <Page title={translate('fendra_app.leaves.applyforleave.applyforleave')}>
        <Form
          submitText={translate('fendra_app.leaves.applyforleave.apply')}
          submitPicture={icons.whiteForwardArrow}
          isValid={!!application}
          onSubmit={async () => application && void submission.send(application)}
          note={type?.carryForward && <CarryForward {...type.carryForward} />}
          contentStyle={styles.fields}
        >
          <ChoiceField
            label={translate('fendra_app.leaves.applyforleave.type_of_leave')}
            choices={types.map(({ name }) => ({ key: name, label: translateLeaveName(name, translate) }))}
            chosen={typeName}
            valueStyle={atomicStyles.camelCaseText}
            isOpen={openList === 'type'}
            onToggle={() => toggle('type')}
            onSelect={(name) => {
              setTypeName(name);
              close();
            }}
          />
          <SiteField
            found={found}
            label={translate('fendra_app.leaves.applyforleave.site')}
            isOpen={openList === 'site'}
            onToggle={() => toggle('site')}
            onSelect={(id) => {
              setSiteChoice(id);
              close();
            }}
          />
          {dayField(translate('fendra_app.leaves.applyforleave.from'), startDate, true)}
          {dayField(translate('fendra_app.leaves.applyforleave.to'), endDate, false)}
          {type?.isHalfDayAllowed && (
            <PartOfDayFields
              part={part}
              openList={openList}
              onToggle={toggle}
              onChange={(change) => {
                setPart({ ...part, ...change });
                close();
              }}
            />
          )}
          <MessageField value={message} onChangeText={setMessage} />
          {type?.isDocumentMandate && <DocumentField document={document} onChange={setDocument} />}
        </Form>
      </Page>
    </Pressable>
  );
}

const CarryForward = ({ count, expiry }: NonNullable<LeaveTypeOption['carryForward']>) => (
  <Text role="status" style={texts.detail}>
    {`You do not have enough leave for the applied time period as ${count} leaves will be expired after ${readDate(expiry)?.format('D MMM YYYY') ?? ''}.`}
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, cursor: 'auto' },
  fields: { gap: size[10] },
});
