import { useAppSelector } from '@/store';
import { selectOrgId } from '@/store/selectors';
import { GET_TICKETING_ORG } from './account';

/** Whether the person may raise tickets. If not, the help pages show only answers, and ask no service. */
export const useMayRaiseTickets = () => useAppSelector((state) => GET_TICKETING_ORG.includes(selectOrgId(state) ?? ''));
