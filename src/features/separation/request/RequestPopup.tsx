import { ButtonTheme } from '@/ui/kit/buttons/AppButton';
import { ConfirmationPopup } from '@/ui/kit/overlays/ConfirmationPopup';
import type { useResignationForm } from './useResignationForm';

interface RequestPopupProps {
  form: ReturnType<typeof useResignationForm>;
  onDone: () => void;
}

/** Asks before a step with the own request, and says when it is done. */
export function RequestPopup({ form, onDone }: RequestPopupProps) {
  const { popup, setPopup, isNew, isComplete, isPending, submission, withdrawal } = form;
  const close = () => setPopup(undefined);
  const yes = ({ isBusy, start }: typeof submission) => ({
    text: 'Yes',
    action: start,
    theme: ButtonTheme.DARK,
    showIndicator: isBusy,
  });
  const done = [{ text: 'Done', action: onDone, theme: ButtonTheme.DARK }];
  return (
    <>
      <ConfirmationPopup
        isVisible={popup === 'submit' && isNew && isComplete}
        header="Please Confirm!"
        text="Are you sure you want to raise a separation request?"
        actions={[yes(submission), { text: 'Cancel', action: close, theme: ButtonTheme.LIGHT }]}
      />
      <ConfirmationPopup
        isVisible={popup === 'withdraw' && isPending}
        header="Please Confirm!"
        text="Are you sure you want to withdraw separation request?"
        actions={[yes(withdrawal), { text: 'No', action: close, theme: ButtonTheme.LIGHT }]}
      />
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
