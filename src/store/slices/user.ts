/*
 * Keeps the user's record with what depends on it: organisation, configuration, language,
 * onboarding status and launch stamps, and beside them a few switches of the app's shell. Loads
 * and failures are noted in the shared flags by key, but the employee profile has an error field
 * of its own and the onboarding status carries its own flags. The arrival of the user record also
 * acts on other fields: it lifts `disable`, resets the notice about the language, and drops an
 * onboarding status that belongs to another module.
 */
import { STATUS_BAR_COLORS } from '@/ui/theme';
import { actionTypes } from '../actionTypes';
import { failed, finished, noFlags, started, type KeyedFlags } from '../keyedFlags';
import { keyedReducer } from '../tableReducer';
import type {
  EmployeeRecord,
  LanguageOption,
  LaunchStamp,
  OnboardingFailure,
  OnboardingStatus,
  OrgAppConfig,
  PayrollProfile,
  ProductList,
  UserData,
} from '../types';

/**
 * The field names double as action keys: a launch stamp is written to the field that its action's
 * key names.
 */
interface LaunchStamps {
  loginHomeLand: LaunchStamp;
  openHomeLand: LaunchStamp;
  loginHomeLoad: LaunchStamp;
  openHomeLoad: LaunchStamp;
}

interface UserState extends KeyedFlags, LaunchStamps {
  /** Empty until the record has arrived. */
  userData: Partial<UserData>;
  /**
   * True at first and while the user record loads. An answer lifts it, and so does a failure
   * unless the action asks otherwise.
   */
  disable: boolean;
  orgName?: string;
  industry: string;
  /** The server's verdict on the device clock. */
  validTimeData: { isValid?: boolean; message?: string };
  brandColor?: string;
  /** The payroll service's view of the employee. A failure leaves the last one. */
  employeeProfile: PayrollProfile;
  /**
   * False before any answer, null after a good one, and otherwise what the failure brought.
   */
  employeeProfileError: string | false | null;
  orgConfigData: OrgAppConfig;
  cleverTapAttributes: Record<string, unknown>;
  productList?: ProductList;
  /** One of the theme's `STATUS_BAR_COLORS`. */
  statusBarColor: readonly string[];
  notificationCount: number;
  preferedLanguageList: LanguageOption[];
  /**
   * Goes back to 'DEFAULT' when a new change starts and when the user record is loaded or arrives,
   * so an old result isn't told again.
   */
  statusChangePreferedLanguage: 'DEFAULT' | 'SUCCESS' | 'FAILED';
  isPwaHomeLoading: boolean;
  isBottomTabBarVisible: boolean;
  /** A deep link waits to be handed to the home web app. */
  isDeeplinkTriggered: boolean;
  /** The own employee record, spelt so. */
  epmloyeeData: Partial<EmployeeRecord>;
  /**
   * Its flags stand here and not in the maps by key, with the details of a failure beside them.
   */
  userOnboardingStatus: { loading: boolean; error: boolean; data: OnboardingStatus } & OnboardingFailure;
}

const initial: UserState = {
  ...noFlags,
  userData: {},
  disable: true,
  orgName: '',
  industry: '',
  validTimeData: {},
  brandColor: '',
  employeeProfile: {},
  employeeProfileError: false,
  orgConfigData: {},
  loginHomeLand: '',
  openHomeLand: '',
  loginHomeLoad: '',
  openHomeLoad: '',
  cleverTapAttributes: {},
  productList: {},
  statusBarColor: STATUS_BAR_COLORS.PRIMARY,
  notificationCount: 0,
  preferedLanguageList: [],
  statusChangePreferedLanguage: 'DEFAULT',
  isPwaHomeLoading: true,
  isBottomTabBarVisible: false,
  isDeeplinkTriggered: false,
  epmloyeeData: {},
  userOnboardingStatus: { loading: false, error: false, data: {} },
};

/**
 * Builds the whole field anew, so flags and failure details that aren't handed in are gone after
 * the next onboarding action. `data` comes last, so nothing in the flags can replace it.
 */
const onboarding = (
  data: OnboardingStatus = {},
  flags: Partial<UserState['userOnboardingStatus']> = {},
): Partial<UserState> => ({ userOnboardingStatus: { loading: false, error: false, ...flags, data } });

/** The organisation has put another module in the place of the one whose status is known. */
const hasOtherModule = ({ customisationData }: Partial<UserData>, { userOnboardingStatus: { data } }: UserState) => {
  const { moduleId } = customisationData?.orgCustomizations ?? {};
  // An id that is unknown on either side counts as no change, so a status isn't dropped for want
  // of an id. The ids are compared as text: 7 and "7" are the same module.
  return moduleId !== undefined && data.moduleId !== undefined && String(moduleId) !== String(data.moduleId);
};

/**
 * Laid over the action, so the flags of this record stand under its field name whatever key the
 * action has, or if it has none.
 */
const ownRecordKey = { key: 'epmloyeeData' };

export const user = keyedReducer<UserState>(initial, {
  load: ['VALID_TIME_LOAD', 'PRODUCT_CONFIG_LOAD', 'PREFERED_LANGUAGE_LOAD'],
  data: {
    // With another module in place the known status is emptied, as it told of the old one.
    // Otherwise false is spread, which adds nothing.
    USER_DATA: ({ payload }, state) => ({
      userData: payload,
      disable: false,
      statusChangePreferedLanguage: 'DEFAULT',
      ...(hasOtherModule(payload, state) && onboarding()),
    }),
    VALID_TIME_DATA: 'validTimeData',
    ORG_CONFIG_DATA: 'orgConfigData',
    PRODUCT_CONFIG_DATA: ({ payload }) => ({ productList: payload.productList }),
    PREFERED_LANGUAGE_DATA: 'preferedLanguageList',
    // Notes only that the change succeeded. The payload is not used, and the language itself isn't
    // stored here.
    CHANGE_PREFERED_LANGUAGE_DATA: () => ({ statusChangePreferedLanguage: 'SUCCESS' }),
  },
  error: ['ORG_CONFIG_ERR', 'PRODUCT_CONFIG_ERR', 'PREFERED_LANGUAGE_ERROR'],
  other: {
    USER_LOAD: (action, state) => ({
      ...started(state, action),
      disable: true,
      statusChangePreferedLanguage: 'DEFAULT',
    }),
    // An action can keep the user disabled by sending `disable: true`; left out, it gives false.
    USER_ERROR: (action, state) => ({ ...failed(state, action), disable: action.disable ?? false }),
    // Keeps the last failure until the next answer. It says that attendance is switched off, and without it the team's
    // tab would come and go with each load.
    ORG_CONFIG_LOAD: (action, state) => ({ loading: started(state, action).loading }),
    EMPLOYEE_SELF_DATA_LOAD: (action, state) => started(state, { ...action, ...ownRecordKey }),
    EMPLOYEE_SELF_DATA: (action, state) => ({
      ...finished(state, { ...action, ...ownRecordKey }),
      epmloyeeData: action.payload,
    }),
    EMPLOYEE_SELF_DATA_ERROR: (action, state) => failed(state, { ...action, ...ownRecordKey }),
    // The payload may be missing. Name and colour are then undefined, while `industry`, which has
    // to be a string, becomes empty.
    ORG_INFO: ({ payload }) => ({
      orgName: payload?.name,
      brandColor: payload?.brandColor,
      industry: payload?.industry ?? '',
    }),
    // A clock that could not be checked counts as right.
    VALID_TIME_ERR: (action, state) => ({
      ...failed(state, action),
      validTimeData: { isValid: true, message: '' },
    }),
    EMPLOYEE_PROFILE: ({ payload }) => ({ employeeProfile: payload, employeeProfileError: null }),
    EMPLOYEE_PROFILE_ERROR: 'employeeProfileError',
    CHANGE_PREFERED_LANGUAGE_LOAD: (action, state) => ({
      ...started(state, action),
      statusChangePreferedLanguage: 'DEFAULT',
    }),
    CHANGE_PREFERED_LANGUAGE_ERROR: (action, state) => ({
      ...failed(state, action),
      statusChangePreferedLanguage: 'FAILED',
    }),
    USER_ONBOARDING_STATUS_LOAD: () => onboarding({}, { loading: true }),
    // A failure marked `isUnanswered` keeps the status data as it stands, and any other empties
    // it. The payload's fields are laid beside the error flag.
    USER_ONBOARDING_STATUS_ERROR: ({ payload }, { userOnboardingStatus }) =>
      onboarding(payload?.isUnanswered ? userOnboardingStatus.data : {}, { error: true, ...payload }),
    USER_ONBOARDING_STATUS: ({ payload }) => onboarding(payload),
    // Changes the status alone. `moduleId` stays, so the next user record can still be compared
    // with it.
    USER_ONBOARDING_STATUS_COMPLETE: (_, state) =>
      onboarding({ ...state.userOnboardingStatus.data, status: 'COMPLETED' }),
    // The cast is not checked at run time, so the key has to be one of the four stamp names.
    [actionTypes.HOME_LAUNCH_TIMESTAMP]: ({ key, payload }) => ({ [key as keyof LaunchStamps]: payload }),
    CLEVER_TAP_ATTRIBUTES: 'cleverTapAttributes',
    SET_STATUSBAR_COLOR: 'statusBarColor',
    SET_BOTTOM_TAB_BAR_VISIBLE: 'isBottomTabBarVisible',
    UPDATE_NOTIFICATION_COUNT: 'notificationCount',
    SET_HOME_PAGE_LOADER: 'isPwaHomeLoading',
    SET_DEEPLINK_TRIGGERED: 'isDeeplinkTriggered',
  },
});
