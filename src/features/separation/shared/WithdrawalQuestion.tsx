/*
 * Renders a popup with two buttons, where "Yes" starts the step handed in and "No" calls back to
 * close.
 */
import { ButtonTheme } from '@/ui/kit/buttons/AppButton';
import { ConfirmationPopup } from '@/ui/kit/overlays/ConfirmationPopup';
import type { useStep } from './useStep';

interface WithdrawalQuestionProps {
  isOpen: boolean;
  /**
   * Owned by the caller: "Yes" starts it without calling onClose, so closing the popup afterwards
   * is up to the caller, for example in the step's onEnd.
   */
  withdrawal: ReturnType<typeof useStep>;
  onClose: () => void;
}

/** Asks before a resignation is taken back. */
export const WithdrawalQuestion = ({ isOpen, withdrawal, onClose }: WithdrawalQuestionProps) => (
  <ConfirmationPopup
    isVisible={isOpen}
    header="Please Confirm!"
    text="Are you sure you want to withdraw separation request?"
    actions={[
      { text: 'Yes', action: withdrawal.start, theme: ButtonTheme.DARK, showIndicator: withdrawal.isBusy },
      { text: 'No', action: onClose, theme: ButtonTheme.LIGHT },
    ]}
  />
);
