/*
 * Renders the form for a leave and, once it is sent, the view that takes its place. useApplication
 * supplies the answers, the dates, the leave types and the sites, together with an application
 * whose presence makes the form valid; useSubmission gets that same form and does the sending.
 * Days are picked on the LeaveDateSelection screen, which navigates back here with both dates as
 * params. The component itself only keeps which list is open.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { SiteField } from '@/features/leaveSites';
import { useTranslate } from '@/languages';
import { readDate } from '@/services/dates';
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
import type { LeaveTypeOption } from './apply/leaveTypes';
import { PartOfDayFields, type PartOfDay } from './apply/PartOfDayFields';
import { PendingView } from './apply/PendingView';
import { useApplication } from './apply/useApplication';
import { useSubmission } from './apply/useSubmission';
import { translateLeaveName } from './leaveNames';

/**
 * One value names the open list, so two can't be open at once. The keys of PartOfDay belong to it
 * because PartOfDayFields passes them to onToggle.
 */
type OpenList = 'type' | 'site' | keyof PartOfDay;

/** Applies for a leave of the signed-in person, or of the team member it is opened for. */
export default function ApplyLeaves() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const { isHierarchicalViewEnabled = false } = useAppSelector(selectOrgConfig);
  const [openList, setOpenList] = useState<OpenList>();
  const form = useApplication();
  const { empId, startDate, endDate, answers, set, types, type, sites, application } = form;
  const submission = useSubmission(form);

  const close = () => setOpenList(undefined);
  // With "site" open, toggling "type" closes the sites and opens the types; toggling "type" again
  // closes it.
  const toggle = (list: OpenList) => setOpenList(openList === list ? undefined : list);
  // For answers picked from a list, which has to close afterwards. The message and the document
  // call set directly, as they have no list.
  const choose = (change: Parameters<typeof set>[0]) => {
    set(change);
    close();
  };
  // Both dates go along, because the calendar screen changes one and hands back the pair. Until a
  // type is chosen backDatedDays is 0, which makes today the earliest start; with 3, a start on 12
  // April is still open on 15 April.
  const dayField = (label: string, day: string | undefined, isStart: boolean) => (
    <Field
      hasLabelInside
      label={label}
      isRequired={false}
      value={readDate(day)?.format('DD-MM-YYYY')}
      picture={icons.outlinedOrangeCalendar}
      onPress={() =>
        navigation.navigate('LeaveDateSelection', { startDate, endDate, isStart, backDatedDays: type?.backDatedDays ?? 0 })
      }
    />
  );

  // Stays below the hooks, which have to run in the same order on each render. Only a leave for a
  // team member, with the hierarchical view enabled, is shown as approved at once.
  if (submission.isSent)
    return (
      <PendingView isApproved={!!empId && isHierarchicalViewEnabled} failure={submission.failure} onLeave={submission.leave} />
    );
  // A press beside the fields closes the open list. The wrapper is no control of its own, so it is
  // kept out of the accessibility tree and the tab order.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.page}>
      <Page title={translate('fendra_app.leaves.applyforleave.applyforleave')}>
        <Form
          submitText={translate('fendra_app.leaves.applyforleave.apply')}
          submitPicture={icons.whiteForwardArrow}
          isValid={!!application}
          onSubmit={submission.send}
          note={type?.carryForward && <CarryForward {...type.carryForward} />}
          contentStyle={styles.fields}
        >
          <ChoiceField
            label={translate('fendra_app.leaves.applyforleave.type_of_leave')}
            choices={types.map(({ name }) => ({ key: name, label: translateLeaveName(name, translate) }))}
            chosen={answers.typeName}
            valueStyle={atomicStyles.camelCaseText}
            isOpen={openList === 'type'}
            onToggle={() => toggle('type')}
            onSelect={(typeName) => choose({ typeName })}
          />
          <SiteField
            found={sites}
            label={translate('fendra_app.leaves.applyforleave.site')}
            isOpen={openList === 'site'}
            onToggle={() => toggle('site')}
            onSelect={(siteChoice) => choose({ siteChoice })}
          />
          {dayField(translate('fendra_app.leaves.applyforleave.from'), startDate, true)}
          {dayField(translate('fendra_app.leaves.applyforleave.to'), endDate, false)}
          {type?.isHalfDayAllowed && <PartOfDayFields part={answers} openList={openList} onToggle={toggle} onChange={choose} />}
          <MessageField value={answers.message} onChangeText={(message) => set({ message })} />
          {type?.isDocumentMandate && (
            <DocumentField document={answers.document} onChange={(document) => set({ document })} />
          )}
        </Form>
      </Page>
    </Pressable>
  );
}

/**
 * An expiry that can't be read leaves its place in the sentence empty instead of failing.
 */
const CarryForward = ({ count, expiry }: NonNullable<LeaveTypeOption['carryForward']>) => (
  <Text role="status" style={texts.detail}>
    {`You do not have enough leave for the applied time period as ${count} leaves will be expired after ${readDate(expiry)?.format('D MMM YYYY') ?? ''}.`}
  </Text>
);

/**
 * The cursor is set back to the normal one, since the page-wide Pressable would otherwise show a
 * hand everywhere in a browser.
 */
const styles = StyleSheet.create({
  page: { flex: 1, cursor: 'auto' },
  fields: { gap: size[12], paddingTop: size[8] }, // the first label keeps its place while its field is empty
});
