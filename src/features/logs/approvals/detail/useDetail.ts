import { useCallback, useState } from 'react';
import { createEvent } from '@/services/events';
import type { ApprovalLogItem } from '@/store/types';

/** The request in the sheet, with the comment that goes with its decision. */
export function useDetail() {
  const [isOpen, setIsOpen] = useState(false);
  /** Keeps the request while the sheet closes. */
  const [selectedLog, setSelectedLog] = useState<ApprovalLogItem>();
  const [message, setMessage] = useState('');
  return {
    isOpen,
    selectedLog,
    message,
    setMessage,
    onOpen: useCallback((item: ApprovalLogItem) => {
      createEvent('ZV_tavrel_teams_tab_regularisation_approval_viewmore', { logId: item.logId });
      setIsOpen(true);
      setSelectedLog(item);
      setMessage(item.othersRemark);
    }, []),
    onCloseBottomSlider: () => setIsOpen(false),
  };
}
