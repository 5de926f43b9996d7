/*
 * Tells that a sent leave is approved or still pending, and hands any failure to a dialog from
 * which the user can leave.
 */
import { useTranslate } from '@/languages';
import { RefusalDialog } from '@/ui/kit/overlays/RefusalDialog';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';

interface PendingViewProps {
  /** The application is approved at once. */
  isApproved: boolean;
  /**
   * Passed on untouched; the dialog is rendered with or without a failure.
   */
  failure: unknown;
  onLeave: () => void;
}

/** Shows instead of the form once it is sent. */
export function PendingView({ isApproved, failure, onLeave }: PendingViewProps) {
  const translate = useTranslate();
  // The const assertions keep the exact words, so the keys built from them below don't widen to
  // plain strings.
  const [title, text] = isApproved
    ? (['leave_applied_and_approved', 'leave_request_approved_check_logs'] as const)
    : (['leave_request_pending', 'leave_request_sending'] as const);
  return (
    <Notice
      picture={isApproved ? icons.successLogsApproved : icons.pending}
      title={translate(`fendra_app.leaves.applyforleave.${title}`)}
      text={translate(`fendra_app.leaves.applyforleave.${text}`)}
    >
      <RefusalDialog failure={failure} onLeave={onLeave} />
    </Notice>
  );
}
