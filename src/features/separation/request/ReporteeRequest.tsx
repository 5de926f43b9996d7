/*
 * Shows a manager the resignation of a reportee and, while it is pending, lets the manager choose
 * the last working day and accept. The path runs from the chosen day to the Accept button, then to
 * the confirmation sheet, whose Yes starts the acceptance call. The choice and the open question
 * are local state, while the request itself comes from the parent and is fetched again through
 * loads.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { tellChanged } from '@/services/changes';
import { useAppSelector } from '@/store';
import { selectOrgId } from '@/store/selectors';
import type { Day } from '@/store/types';
import { Field } from '@/ui/kit/fields/Field';
import { PageBody } from '@/ui/kit/page/PageBody';
import { icons } from '@/ui/pictures';
import { dateText, fillResignationForm, lastAcceptableDay, stillOpen, wishOf } from '../rules';
import { acceptResignation } from '../service';
import { useStep } from '../shared/useStep';
import { ApprovalButtons } from './ApprovalButtons';
import { ApproveRequestConfirmationBS } from './ApproveRequestConfirmationBS';
import { ContactInputs } from './ContactInputs';
import { DayField } from './DayField';
import { RequestFacts } from './RequestFacts';
import { separationRequestStyle } from './separationRequestStyle';
import type { RequestProps } from './types';

/** A reportee's request. While it waits, the manager chooses the last working day and accepts it. */
export function ReporteeRequest({ record, rules, loads }: RequestProps) {
  const navigation = useNavigation();
  const orgId = useAppSelector(selectOrgId) ?? '';
  // Stays "" until the manager picks a day. No day is filled in beforehand, so Accept starts out
  // disabled.
  const [chosenDate, setChosenDate] = useState<Day | ''>('');
  const wish = wishOf(record);
  /** The wish that the manager is about to accept. Another one closes the question. */
  const [asked, ask] = useState<string>();
  const close = () => ask(undefined);

  const isPending = record.resignationStatus === 'PENDING';
  // What remains after the named fields are the contacts, which are shown here without a way to
  // change them.
  const { requestDate, lastDatePolicy, requestLastDate, resignationReason, ...contacts } = fillResignationForm(record, rules, false);
  const lastDate = lastAcceptableDay(lastDatePolicy);
  // Worked out again at each render, so an earlier choice is measured against the current last
  // date. When nothing valid remains, Accept is disabled and an open sheet closes.
  const approvedLastDate = stillOpen(chosenDate, lastDate);
  const acceptance = useStep(
    () => acceptResignation(orgId, record, approvedLastDate),
    {
      tellsReason: true,
      onEnd(isTaken) {
        // Told in both cases, since a call that failed may also mean that the request has changed
        // elsewhere.
        tellChanged('separations', 'team');
        if (!isTaken) return loads.onLoad(); // the request may no longer be waiting
        close();
        // The manager can leave while the call runs. Going back without this check would then
        // close whichever screen is on top.
        if (navigation.isFocused()) navigation.goBack();
      },
    },
  );

  return (
    <>
      <PageBody {...loads} contentStyle={separationRequestStyle.fields}>
        <RequestFacts record={record} requestDate={requestDate} lastDatePolicy={lastDatePolicy} />
        <Field label="Requested LWD" value={dateText(requestLastDate)} picture={icons.calendarIcon} />
        <DayField
          label="Approved LWD"
          isRequired={false}
          placeholder="Awaiting approval"
          day={isPending ? approvedLastDate : record.approvedLastWorkingDate}
          last={lastDate}
          onChoose={isPending ? setChosenDate : undefined}
        />
        {rules.reasonRequired && <Field label="Reason for leaving" value={resignationReason} />}
        <ContactInputs contacts={contacts} />
      </PageBody>
      {isPending && !loads.isLoading && (
        <ApprovalButtons acceptDiabled={!approvedLastDate} onAccept={() => ask(wish)} />
      )}
      <ApproveRequestConfirmationBS
        isOpen={asked === wish && isPending && !!approvedLastDate}
        onClose={close}
        onYes={acceptance.start}
        onNo={close}
        approvalLoader={acceptance.isBusy}
        userSpecificInfo={record}
      />
    </>
  );
}
