import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { failureMessage } from '@/services/requests';

interface State<Answer> {
  isLoading: boolean;
  /** The last answer; it stays while the same is asked again. */
  answer?: Answer;
  failure?: string;
}

interface LookUpOptions {
  /** Asks again at each return to the page. */
  onReturn?: boolean;
}

/** Loads something that only this page shows, when the page opens. */
export function useLookUp<Answer>(ask: () => Promise<Answer>, { onReturn = false }: LookUpOptions = {}) {
  const isFocused = useIsFocused();
  const isWanted = isFocused || !onReturn;
  const [state, setState] = useState<State<Answer>>({ isLoading: true });
  const latest = useRef(ask);
  /** The question that is on its way; a newer one overtakes it. */
  const open = useRef<symbol>(undefined);
  useEffect(() => {
    latest.current = ask;
  });
  const load = useCallback(() => {
    const question = Symbol('look-up');
    open.current = question;
    setState((before) => ({ ...before, isLoading: true }));
    const settle = (change: Partial<State<Answer>>) => {
      if (open.current === question) setState((before) => ({ ...before, failure: undefined, ...change, isLoading: false }));
    };
    latest.current().then(
      (answer) => settle({ answer }),
      (error: unknown) => settle({ failure: failureMessage(error) }),
    );
  }, []);
  useEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- says that it loads
    if (isWanted) load();
  }, [load, isWanted]);
  return { ...state, load };
}
