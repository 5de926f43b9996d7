/*
 * Describes as data what can be opened from a profile: each entry pairs a title and icon with a
 * function that builds a route and its parameters from the member. Rows are drawn in the order of
 * the array. Nothing navigates here; the caller dispatches what `opens` returns.
 */
import type { ImageSourcePropType } from 'react-native';
import type { TranslationKey } from '@/languages';
import type { Destination } from '@/services/navigation';
import type { EmpProfileDetails } from '@/store/types';
import { icons } from '@/ui/pictures';

export const constantString = { LEAVE: 'LEAVE', SITE: 'SITE', ROLE: 'ROLE', TERMINATE: 'TERMINATE' } as const;

interface ProfileOption {
  /**
   * Also serves as the React key of the row, so a type may stand in the table once.
   */
  type: keyof typeof constantString;
  title: TranslationKey;
  icon: ImageSourcePropType;
  /** `isReporteesCount`: the profile shows how many people report to the member. */
  opens: (empProfileDetails: EmpProfileDetails, isReporteesCount: boolean) => Destination;
}

/** What a supervisor can do for a member. The pages check the supervisor's rights themselves. */
export const profileOptions: readonly ProfileOption[] = [
  {
    type: 'LEAVE',
    title: 'fendra_app.team_page.employee_profile.leaves',
    icon: icons.calendarBlackOutline,
    opens: ({ empId }) => ({ route: 'Leaves', params: { empId, showLeaveHistory: false } }),
  },
  {
    type: 'SITE',
    title: 'fendra_app.team_page.employee_profile.sites',
    icon: icons.locationBlackOutline,
    // Site and role share one page; `isEditSite` tells it which of the two to edit.
    opens: (empProfileDetails, isReporteesCount) => ({
      route: 'EditSiteOrRole',
      params: { isEditSite: true, isReporteesCount, empProfileDetails },
    }),
  },
  {
    type: 'ROLE',
    title: 'fendra_app.team_page.employee_profile.roles',
    icon: icons.bagBlackOutline,
    opens: (empProfileDetails, isReporteesCount) => ({
      route: 'EditSiteOrRole',
      params: { isEditSite: false, isReporteesCount, empProfileDetails },
    }),
  },
  {
    type: 'TERMINATE',
    title: 'fendra_app.team_page.employee_profile.terminate_employee',
    icon: icons.terminateRed,
    // The member goes under the name `empDetails` here, not `empProfileDetails` as above.
    opens: (empDetails, isReporteesCount) => ({ route: 'TerminateEmployee', params: { isReporteesCount, empDetails } }),
  },
];
