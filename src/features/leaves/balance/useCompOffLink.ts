import { useEffect, useState } from 'react';
import { getCompoffLeaveConfig } from '@/services/user';
import { isWebAddress } from '@/services/webAddress';
import { useAppSelector } from '@/store';
import { selectOrgId } from '@/store/selectors';

type Configs = { value?: { url?: { url?: { org_comp_off_key?: unknown } } } }[];

/** Gives only addresses that a browser opens as a page. */
const linkIn = (answer: unknown): string => {
  const link = Array.isArray(answer) ? (answer as Configs)[0]?.value?.url?.url?.org_comp_off_key : undefined;
  return typeof link === 'string' && isWebAddress(link) ? link : '';
};

/** Where one requests a comp-off; "" for an organisation without such a page. */
export function useCompOffLink(): string {
  const [link, setLink] = useState('');
  const user = useAppSelector((state) => state.user.userData);
  const orgId = useAppSelector(selectOrgId);
  useEffect(() => {
    let isLatest = true;
    if (orgId) void getCompoffLeaveConfig(orgId).then((answer) => isLatest && setLink(linkIn(answer)));
    return () => {
      isLatest = false;
    };
  }, [orgId, user]);
  return link;
}
