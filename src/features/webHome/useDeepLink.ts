import { useEffect } from 'react';
import { DeeplinkManager } from '@/services/deepLinkHolder';
import { useAppDispatch, useAppSelector } from '@/store';

type SetLink = (address: string, params: object) => void;

/** Hands an opened link to the home page. Drops it while a learning module has to be finished first. */
export function useDeepLink(address: string, mustFinishModule: boolean, setLink: SetLink): void {
  const dispatch = useAppDispatch();
  const isTriggered = useAppSelector(({ user }) => user.isDeeplinkTriggered);
  useEffect(() => {
    if (!isTriggered || !address) return;
    const holder = DeeplinkManager.getInstance();
    if (mustFinishModule) holder.resetData(dispatch);
    setLink(address, holder.getDeeplinkData()?.params ?? {});
  }, [dispatch, isTriggered, address, mustFinishModule, setLink]);
}
