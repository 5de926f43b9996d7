/*
 * Connects the list, the detail sheet and the snack bar through two hooks, one for the open
 * request and one for decisions. List and sheet decide through the same `onApproveOrRejectLog`.
 * The snack bar is drawn either in the page or in an overlay, never in both.
 */
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { Overlay } from '@/ui/kit/overlays/Overlay';
import { Page } from '@/ui/kit/page/Page';
import { SnackBar } from './decisions/SnackBar';
import { useDecisions } from './decisions/useDecisions';
import { DetailSheet } from './detail/DetailSheet';
import { useDetail } from './detail/useDetail';
import { ApprovalList } from './list/ApprovalList';

/** A supervisor's page to decide on corrections of logs. */
export default function RegularisationApprovals() {
  const translate = useTranslate();
  const { isOpen, selectedLog, message, setMessage, onOpen, onCloseBottomSlider } = useDetail();
  // Closes the detail only if it shows this very request; another one that is being read stays
  // open.
  const { removedLog, onApproveOrRejectLog, onUndo } = useDecisions((logId) => {
    if (logId === selectedLog?.logId) onCloseBottomSlider();
  });
  /** A decision made in the sheet closes it, so that the way to take it back is in sight. */
  const isDecidedInSheet = isOpen && selectedLog?.logId === removedLog?.logId;
  // `isOpen` stays true while the sheet is hidden for a decision, so the sheet returns if
  // `removedLog` stops naming its request.
  const snackBar = <SnackBar removedLog={removedLog} onUndo={onUndo} />;
  return (
    <Page title={translate('fendra_app.team_page.regularisation_approvals.regularisation approvals')}>
      <ApprovalList onOpen={onOpen} onDecide={onApproveOrRejectLog} />
      {!isDecidedInSheet && snackBar}
      <DetailSheet
        isOpen={isOpen && !isDecidedInSheet}
        log={selectedLog}
        message={message}
        onChangeMessage={setMessage}
        onDecide={onApproveOrRejectLog}
        onClose={onCloseBottomSlider}
      />
      <Overlay isOpen={isDecidedInSheet} isSliding={false} onBack={onCloseBottomSlider} contentStyle={StyleSheet.absoluteFill}>
        {snackBar}
      </Overlay>
    </Page>
  );
}
