/*
 * Shows the one popup that the form's popup state names: a question before submitting or
 * withdrawing, or a notice afterwards. Yes starts the matching step of the form, and Done hands
 * over to onDone.
 */
import { ButtonTheme } from '@/ui/kit/buttons/AppButton';
import { ConfirmationPopup } from '@/ui/kit/overlays/ConfirmationPopup';
import { WithdrawalQuestion } from '../shared/WithdrawalQuestion';
import type { useResignationForm } from './useResignationForm';

interface RequestPopupProps {
  form: ReturnType<typeof useResignationForm>;
  onDone: () => void;
}

/** Asks before a step with the own request, and says when it is done. */
export function RequestPopup({ form, onDone }: RequestPopupProps) {
  // The name in popup isn't enough for a question. Submitting also needs a new and complete form
  // and withdrawing a pending request, so a question vanishes when the record changes underneath
  // it. The two notices depend on popup alone, because by then the request is no longer in its
  // earlier state.
  const { popup, setPopup, isNew, isComplete, isPending, submission, withdrawal } = form;
  const close = () => setPopup(undefined);
  const done = [{ text: 'Done', action: onDone, theme: ButtonTheme.DARK }];
  return (
    <>
      <ConfirmationPopup
        isVisible={popup === 'submit' && isNew && isComplete}
        header="Please Confirm!"
        text="Are you sure you want to raise a separation request?"
        actions={[
          { text: 'Yes', action: submission.start, theme: ButtonTheme.DARK, showIndicator: submission.isBusy },
          { text: 'Cancel', action: close, theme: ButtonTheme.LIGHT },
        ]}
      />
      <WithdrawalQuestion isOpen={popup === 'withdraw' && isPending} withdrawal={withdrawal} onClose={close} />
      <ConfirmationPopup
        isVisible={popup === 'submitted'}
        header="Thank you for submitting your resignation"
        text="We have received your resignation request, please discuss with your client SPOC to finalize your last working day"
        actions={done}
      />
      <ConfirmationPopup
        isVisible={popup === 'updated'}
        header="Updated successfully!"
        text="We have updated your contact details successfully"
        actions={done}
      />
    </>
  );
}
