import type { ImageSourcePropType } from 'react-native';
import { setKeyTranslate } from '@/languages';
import { icons } from '@/ui/pictures';

interface TaskCard {
  description: string;
  /** A picture, or with `isSvg` the name of one that is drawn in code. */
  leftImage: ImageSourcePropType | string;
  isSvg?: boolean;
  navigateTo?: 'MyTeamListing' | 'RegularisationApprovals' | 'LeaveApproval' | 'HolidaysApproval' | 'SeparationRequests';
  cleverTapEvent?: string;
}

/** What can wait for a supervisor, in the current language. */
export const taskCardData = () =>
  ({
    SEPARATION_REQUEST: {
      description: 'Separation Requests',
      leftImage: 'separationRequestsIcon',
      isSvg: true,
      navigateTo: 'SeparationRequests',
    },
    LEAVE_APPROVAL: {
      description: setKeyTranslate('fendra_app.team_page.my_team.leave_approval_pending'),
      leftImage: icons.calendarCheckList,
      navigateTo: 'LeaveApproval',
      cleverTapEvent: 'ZV_teams_pending_leaves',
    },
    REGULARISATION_PENDING: {
      description: setKeyTranslate('fendra_app.team_page.my_team.regularisation_pending'),
      leftImage: icons.factCheck,
      navigateTo: 'RegularisationApprovals',
    },
    FACE_REGISTRATION: {
      description: setKeyTranslate('fendra_app.team_page.my_team.face_registration'),
      leftImage: icons.registerFace,
      navigateTo: 'MyTeamListing',
    },
    OPTIONAL_HOLIDAY: {
      description: setKeyTranslate('fendra_app.team_page.my_team.optional_holiday'),
      leftImage: icons.icon_holiday_cal,
      navigateTo: 'HolidaysApproval',
      cleverTapEvent: 'ZV_tavrel_teams_tab_Optionalholiday_clicked',
    },
    ONBOARDING_REQUEST: {
      description: setKeyTranslate('fendra_app.team_page.my_team.onboarding_requests'),
      leftImage: icons.factCheck,
    },
    OFF_BOARDING_REQUEST: {
      description: setKeyTranslate('fendra_app.team_page.my_team.off_boarding_requests'),
      leftImage: icons.factCheck,
    },
  }) satisfies Record<string, TaskCard>;
