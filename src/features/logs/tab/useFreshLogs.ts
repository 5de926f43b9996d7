import { useContext, useEffect, useEffectEvent } from 'react';
import { useReloadAfterChange } from '@/services/changes';
import { useToday } from '@/services/dates/useToday';
import { DeviceContext } from '@/session';
import { useIsTabShown } from '@/ui/kit/tabs/Tabs';
import type { SheetHandle } from '../sheet/useSheet';
import type { useLogs } from './useLogs';

/**
 * Loads the logs whenever their tab shows, the network returns, a day begins or something has changed. An open sheet
 * would lose what is being typed, so it loads them by itself when it's done; it closes with its tab.
 */
export function useFreshLogs(logs: ReturnType<typeof useLogs>, sheet: SheetHandle): void {
  const { isConnected } = useContext(DeviceContext);
  const isShown = useIsTabShown();
  const day = useToday();
  const leave = useEffectEvent(() => sheet.close('leaving'));
  useEffect(() => (isShown ? () => leave() : undefined), [isShown]);
  const open = useEffectEvent(() => !sheet.isOpen && logs.open());
  useEffect(() => void (isShown && open()), [isShown, isConnected, day]);
  useReloadAfterChange('logs', () => isShown && !sheet.isOpen && logs.refresh('refreshLogs'));
}
