import type { NavigatorScreenParams } from '@react-navigation/native';
import type { StatusScreenParams } from '@/features/attendance';
import type { DocumentFolder } from '@/features/documents';
import type { Score, SupportTicket } from '@/features/help';
import type { PartnerParams, PayCycle } from '@/features/payroll';
import type { SiteOrShift } from '@/features/team';
import type { Day, EmployeeRecord, EmpProfileDetails, HolidayRecord, SeparatingEmployee } from '@/store/types';

/** A route that opens without parameters too, as after a reload. */
type Optional<Params> = Partial<Params> | undefined;

interface FinancialYear {
  label: string;
  value: string;
}

interface HelpModule {
  module: string;
  /** All categories of the module when absent. */
  category?: string;
  supervisorDetails?: Partial<EmployeeRecord>;
}

declare global {
  namespace ReactNavigation {
    /**
     * What each route takes, one line a route; its screen reads it with `useParams`. A route that can't do without its
     * parameters also names, in the route table, the one that a reload opens in its place.
     */
    interface ScreenParams extends HelpScreenParams {
      // attendance
      TransitionScreen: undefined;
      TavrelScreen: undefined;
      TavrelStatusScreen: StatusScreenParams;
      OfflineDBScreen: undefined;
      LogsRejectedPage: undefined;
      Selfie: Optional<{ selectedShiftId: string; selectedSiteId: string; isOthers: boolean }>;
      Tavrel: undefined;
      LoginStatus: undefined;
      Roster: undefined;
      // home, profile and notifications
      Setting: undefined;
      DocumentCentre: undefined;
      DocumentDetail: { data: DocumentFolder; uniqueString: string };
      // logs and regularisation
      Logs: Optional<{ empId: string }>;
      DateSelection: undefined;
      Team: undefined;
      RegularisationApprovals: undefined;
      // leaves and holidays
      Leaves: Optional<{ empId: string; showLeaveHistory: boolean; isFromHome: boolean }>;
      ApplyLeaves: { empId?: string; startDate?: Day; endDate?: Day };
      LeaveDateSelection: { startDate?: Day; endDate?: Day; isStart: boolean; backDatedDays?: number };
      LeaveApproval: undefined;
      OptionalHoldiday: undefined;
      OptionalLeaveApply: { holidayData: HolidayRecord; buttonText: 'apply' | 're_apply' };
      ReApplyOptionalLeave: { holidayData: HolidayRecord };
      HolidaysApproval: undefined;
      // team
      CompleteFaceRegistration: Optional<{ empId: string; isRegisterOthersFace: boolean; isReporteesCount: boolean }>;
      EditSiteOrRole: { isEditSite: boolean; isReporteesCount?: boolean; empProfileDetails: EmpProfileDetails };
      EmployeeProfile: { empId: string; hasReportees?: boolean; showReportee?: boolean };
      MyTeamListing: Optional<{ isFacePending: boolean; reportingManagerData: EmpProfileDetails; isLevelOne: boolean }>;
      SiteListing: undefined;
      SiteShiftMetricsListing: { siteShiftDetails: SiteOrShift; isSite: boolean; dateSelected?: Day };
      TeamAttendance: {
        status: string;
        siteShiftDetails: SiteOrShift;
        isSite: boolean;
        selectedDate: Day;
      };
      /** From a profile, or from the lists of separations. */
      TerminateEmployee:
        | { empDetails: EmpProfileDetails; terminatedEmpDetails?: undefined; isReporteesCount?: boolean }
        | { terminatedEmpDetails: SeparatingEmployee; empDetails?: undefined; isReporteesCount?: undefined };
      // payroll, tax and insurance
      Payroll: undefined;
      PayrollDetails: Optional<{ selectedPaycycle: PayCycle }>;
      CurrentSalaryRate: undefined;
      ITDeclaration: Optional<{ selectedFinancialYear: FinancialYear }>;
      ITComputation: undefined;
      ProofSubmission: { clientId: number | string; selectedFinancialYear: FinancialYear };
      Insurance: undefined;
      InsurancePlanDetails: { planId: string };
      InsuranceHealthCard: undefined;
      ProductInWebview: Optional<PartnerParams>;
      // separation; two names are spelt so
      OfficialDetail: Optional<{ scrollToBottom: boolean }>;
      SeparationRequest: Optional<{ isHierarchialView: boolean; reprteeData: SeparatingEmployee }>;
      SeparationRequests: undefined;
      ClearanceForm: { reporteeData: SeparatingEmployee };
    }

    interface HelpScreenParams {
      HelpAndSupport: undefined;
      HelpCategorySection: HelpModule;
      HelpCategorySubSection: HelpModule;
      HelpSubCategoryDetail: { module: string; category: string; subCategory: string };
      /** Loads the tickets itself when opened without them. */
      YourQuery: Optional<{ openTickets: SupportTicket[]; closedTickets: SupportTicket[] }>;
      QueryDetail: {
        item: SupportTicket;
        /** Gives the ticket with its rating, or nothing when that wasn't accepted. */
        rateATicket?: (score: Score, ticket: SupportTicket) => Promise<SupportTicket | undefined>;
        /** The same for a rating that is still on its way. */
        rating?: Promise<SupportTicket | undefined>;
      };
      HelpZendeskForm: { module: string; category: string };
      ApiFailure: undefined;
    }

    /** Tabs and stacks. A first screen that has the name of its tab takes nothing. */
    interface RootParamList extends ScreenParams {
      Splash: Optional<{ login: boolean; error: boolean; networkError: boolean; tokenError: boolean }>;
      WebPage: Optional<{ uri: string }>;
      AuthStack: undefined | { screen: 'AppStack' };
      AppStack: undefined | { screen: 'Home'; params?: { screen: 'Home' } };
      Home: NavigatorScreenParams<ScreenParams & { Home: undefined }> | undefined;
      Feeds: undefined;
      MyTeam: NavigatorScreenParams<ScreenParams & { MyTeam: undefined }> | undefined;
      Notifications: undefined;
      Profile: NavigatorScreenParams<ScreenParams & { Profile: undefined }> | undefined;
      HelpAndSupportStack: NavigatorScreenParams<HelpScreenParams> | undefined;
    }
  }
}
