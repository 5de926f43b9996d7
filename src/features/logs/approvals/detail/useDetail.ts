import { useCallback, useState } from 'react';
import { createEvent } from '@/services/events';
import type { ApprovalLogItem } from '@/store/types';

interface Shown {
  /** Stays while the sheet closes. */
  selectedLog?: ApprovalLogItem;
  message: string;
}

/** The request in the sheet, with the comment that goes with its decision. */
export function useDetail() {
  const [isOpen, setIsOpen] = useState(false);
  const [shown, setShown] = useState<Shown>({ message: '' });
  return {
    isOpen,
    ...shown,
    setMessage: (message: string) => setShown((before) => ({ ...before, message })),
    onOpen: useCallback((item: ApprovalLogItem) => {
      createEvent('ZV_tavrel_teams_tab_regularisation_approval_viewmore', { logId: item.logId });
      setIsOpen(true);
      setShown(({ selectedLog, message }) => {
        // A decision that has failed brings its request back, and the comment with it.
        const isSame = selectedLog?.logId === item.logId;
        return { selectedLog: item, message: isSame ? message : item.othersRemark };
      });
    }, []),
    onCloseBottomSlider: () => setIsOpen(false),
  };
}
