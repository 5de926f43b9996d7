/*
 * Lists the home page's products as data: the right each one needs, its looks, and what a press
 * does. `gateOf` joins the right with the tile's own gate and says whether to show it, hold its
 * place or leave it out. All the functions take the state as an argument and read nothing else, so
 * the caller decides how fresh it is.
 */
import type { ImageSourcePropType } from 'react-native';
import type { TranslationKey } from '@/languages';
import type { RootState } from '@/store';
import { hasRight, isLoading } from '@/store/selectors';
import { icons } from '@/ui/pictures';
import { openAttendance, openLeaves, openSalary, paysThroughPartner, type TileDestination } from './destinations';

/**
 * Two equal colours give a plain tile. The first colour of `logs` and of `shifts` also tints the
 * icon.
 */
export const productGradientColors = {
  tavrelAndShifts: ['#4DABEC', '#3792D0'],
  leaves: ['#FF706F', '#FF706F'],
  payroll: ['#32CAD4', '#32CAD4'],
  shifts: ['#85688b', '#85688b'],
  logs: ['#3f928a', '#3f928a'],
} as const;

/** An awaited tile keeps its place until its answer, so that the others don't move under a finger. */
type Gate = 'open' | 'awaited' | 'closed';

export interface Tile {
  /**
   * Without this right the tile is closed, whatever its gate says.
   */
  right: string;
  /** Decides beside the right whether the tile shows. */
  gate?: (state: RootState) => Gate;
  /** A partner's pages have a name without a key. */
  title: TranslationKey | 'Earnings';
  leftIcon: ImageSourcePropType;
  tintColor?: string;
  brandColor: readonly string[];
  /** The organisation can have a partner's page in its place. */
  mayBePartners?: boolean;
  /** Recorded at each press. */
  event?: string;
  /**
   * Gets the state at the time of the press. The answer can be a promise, so callers have to await
   * it.
   */
  open: (state: RootState) => TileDestination | Promise<TileDestination>;
}

const leavesGate = (state: RootState): Gate => {
  // Checked before the loading, so that a refresh doesn't turn a tile that is already open back
  // into a placeholder.
  if (state.leaves.isLeaveMgmtEnabled) return 'open';
  return isLoading(state, 'leaves', 'leaveMgmt') ? 'awaited' : 'closed';
};

/**
 * The common part of two tiles with opposite gates, of which at most one shows: 'Earnings' if
 * salary goes through a partner, otherwise the app's own.
 */
const salaryTile = {
  right: 'PAYR_APP:ENABLE',
  leftIcon: icons.salary,
  brandColor: productGradientColors.payroll,
  mayBePartners: true,
  open: openSalary,
};

/**
 * The order here is the order on the screen.
 */
export const tiles: readonly Tile[] = [
  {
    right: 'MARK_ATTENDANCE:SELF',
    title: 'fendra_app.home_page.tavrel_and_shifts',
    leftIcon: icons.tavrel,
    brandColor: productGradientColors.tavrelAndShifts,
    mayBePartners: true,
    event: 'ZV_tavrel_ClickTavrelandshifts',
    open: openAttendance,
  },
  {
    right: 'ZELVORA_BUSINESS_TAVREL:LEAVE',
    gate: leavesGate,
    title: 'fendra_app.home_page.leaves_and_holidays',
    leftIcon: icons.leaves,
    brandColor: productGradientColors.leaves,
    mayBePartners: true,
    event: 'ZV_tavrel_Clickedonleaves',
    open: openLeaves,
  },
  {
    ...salaryTile,
    // Has to stay the exact opposite of the gate of 'Earnings', or both tiles or neither would
    // show.
    gate: (state) => (paysThroughPartner(state) ? 'closed' : 'open'),
    title: 'fendra_app.home_page.salary',
  },
  {
    ...salaryTile,
    gate: (state) => (paysThroughPartner(state) ? 'open' : 'closed'),
    title: 'Earnings',
  },
  {
    right: 'ZELVORA_BUSINESS_LOGS:LOGS',
    title: 'fendra_app.tavrel_and_shifts.not_assigned.attendance_logs',
    leftIcon: icons.attendanceLogs,
    tintColor: productGradientColors.logs[0],
    brandColor: productGradientColors.logs,
    open: () => ({ route: 'Logs' }),
  },
  {
    right: 'ZELVORA_BUSINESS_TAVREL:ROSTER',
    title: 'fendra_app.tavrel_and_shifts.not_assigned.shifts',
    leftIcon: icons.tavrelShifts,
    tintColor: productGradientColors.shifts[0],
    brandColor: productGradientColors.shifts,
    open: () => ({ route: 'Roster' }),
  },
];

/**
 * The right is asked first, so a person without it sees no placeholder either. A tile without a
 * gate, such as the logs, is open as soon as the right is there.
 */
export const gateOf = (state: RootState, { right, gate }: Tile): Gate =>
  hasRight(state, right) ? (gate?.(state) ?? 'open') : 'closed';
