/*
 * Brings sites, shifts and roles into one row shape, so that a single list can show each kind.
 * Data is first mapped or filtered into rows without a tick, and the tick is then set by comparing
 * ids.
 */
import { shiftIdOf, type Site, type SiteRole } from '@/store/types';
import type { OfferedShift, PickerItem } from '../../marking/types';

/**
 * Leaves isSelected out, so a row gets its tick from the picker's current choice and not from the
 * data it was built of.
 */
type Row = Omit<PickerItem, 'isSelected'>;

export const idOf = ({ siteID, shiftID, roleID }: Row) => siteID ?? shiftID ?? roleID;

export const siteRow = ({ siteId, siteName, address }: Site): Row => ({ siteID: siteId, title: siteName, address });

/**
 * The shift's own title fills the address line, which stays empty without one.
 */
export const shiftRow = (shift: OfferedShift): Row => ({
  shiftID: shiftIdOf(shift),
  title: shift.shiftName,
  address: shift.title ?? '',
  isSuggested: shift.isSuggested,
});

const roleRow = ({ roleId, roleName }: SiteRole): Row => ({ roleID: roleId, title: roleName, address: '' });

/** The roles whose name holds the text, in any letter case. */
export const findRoles = (roles: readonly SiteRole[], text: string): Row[] =>
  roles.filter(({ roleName }) => roleName?.toLowerCase().includes(text.toLowerCase())).map(roleRow);

/** Ticks one row: names may repeat, ids don't. */
export const tick = (rows: readonly Row[], chosenId: string | undefined): PickerItem[] =>
  rows.map((row) => ({ ...row, isSelected: chosenId !== undefined && idOf(row) === chosenId }));
