import { useState } from 'react';
import type { RequestStatus } from '@/features/approvals';
import { tranformFilterData } from './filter';
import { getListOfSiteRole } from './service';
import type { HolidayFilterData } from './types';

const withoutGaps = (filter: HolidayFilterData = {}): HolidayFilterData =>
  Object.fromEntries(Object.entries(filter).filter(([, content]) => content));

/** The filter's sheet, and the lists that it offers for a tab. */
export function useFilter(status: RequestStatus, inForce?: HolidayFilterData) {
  const [lists, setLists] = useState<HolidayFilterData>();
  const [isOpen, setIsOpen] = useState(false);
  const [opening, setOpening] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  const data: HolidayFilterData = { ...lists, ...withoutGaps(inForce) };

  return {
    data,
    isOpen,
    /** A new number for each opening. */
    opening,
    isLoading,
    async open() {
      if (!data.sites?.length || !data.roles || !data.dates) {
        setIsLoading(true);
        const found = tranformFilterData(await getListOfSiteRole(status));
        setIsLoading(false);
        setLists(found);
      }
      setOpening((count) => count + 1);
      setIsOpen(true);
    },
    close: () => setIsOpen(false),
    /** Another tab has lists of its own. */
    forget: () => setLists(undefined),
  };
}
