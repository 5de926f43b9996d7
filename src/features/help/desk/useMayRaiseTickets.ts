import { useAppSelector } from '@/store';
import { selectOrgId } from '@/store/selectors';
import { GET_TICKETING_ORG } from './account';

/** Without it the help pages show answers alone, and ask no service anything. */
export const useMayRaiseTickets = () => useAppSelector((state) => GET_TICKETING_ORG.includes(selectOrgId(state) ?? ''));
