/*
 * Shows one tab for each status of a request. The open tab is the caller's state: a press only
 * reports the status, which serves as the tab's key.
 */
import { useTranslate, type TranslationKey } from '@/languages';
import { TabRow } from '@/ui/kit/tabs/TabRow';
import type { RequestStatus } from './types';

/**
 * The order here is the order of the tabs.
 */
const labels: readonly [RequestStatus, TranslationKey][] = [
  ['PENDING', 'fendra_app.team_page.leave_approval.pending'],
  ['APPROVED', 'fendra_app.team_page.leave_approval.approved'],
  ['REJECTED', 'fendra_app.team_page.leave_approval.rejected'],
];

interface RequestTabsProps {
  open: RequestStatus;
  /** Stands right behind "Pending". */
  pendingCount?: string;
  /** Called for the open tab too. */
  onPress: (status: RequestStatus) => void;
}

export function RequestTabs({ open, pendingCount = '', onPress }: RequestTabsProps) {
  const translate = useTranslate();
  // The count is joined on without a space, so the caller brings it: "Pending" and " (3)" give
  // "Pending (3)".
  const tabs = labels.map(([key, label]) => ({ key, label: translate(label) + (key === 'PENDING' ? pendingCount : '') }));
  return <TabRow tabs={tabs} open={open} onPress={onPress} />;
}
