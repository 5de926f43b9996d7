import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useReloadAfterChange } from '@/services/changes';
import { session } from '@/session';
import { useAppSelector } from '@/store';
import { selectEmployeeId } from '@/store/selectors';
import { onPressYourQueriesError } from '../pageEvents';
import { giveTicketsBack } from '../startUp';
import type { TicketLists } from '../types';
import { handleTicketList } from './ownTickets';
import { getTicketsList } from './requests';

async function findTickets(employeeCode = ''): Promise<TicketLists> {
  const isSessionHere = session.watch();
  void giveTicketsBack();
  const result = await getTicketsList(employeeCode);
  if (!result) return { open: [], closed: [] };
  if (!result.data) throw new Error('The tickets could not be searched');
  return handleTicketList(result.data.results, employeeCode, isSessionHere);
}

/** The signed-in person's tickets, as they were given or after the first `load`. */
export function useTickets(given?: TicketLists) {
  const navigation = useNavigation();
  const employeeCode = useAppSelector(selectEmployeeId);
  const [lists, setLists] = useState(given);
  const [hasFailed, setHasFailed] = useState(false);
  const newest = useRef(0);

  const load = useCallback(async () => {
    const question = ++newest.current;
    const settle = (failed: boolean, found?: TicketLists) => {
      if (question !== newest.current) return;
      setHasFailed(failed);
      if (found) setLists(found);
    };
    try {
      settle(false, await findTickets(employeeCode));
    } catch {
      onPressYourQueriesError();
      settle(true);
    }
  }, [employeeCode]);

  // A ticket can arrive after its form was left. While the page lies below another it needn't load: it does so when it shows again.
  useReloadAfterChange('tickets', () => {
    if (navigation.isFocused()) void load();
  });

  return { lists, setLists, hasFailed, load };
}
