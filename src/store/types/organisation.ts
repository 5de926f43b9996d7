/** What the attendance service has switched on; an absent flag counts as false. */
export interface OrgAppConfig {
  isHierarchicalViewEnabled?: boolean;
  isRoleUpdateEnabled?: boolean;
  isRegularisationEnabled?: boolean;
  isEmpRegularisationEnabled?: boolean;
  regularisation?: { level: 1 | 2 };
  empRegularisation?: { level: 1 | 2 };
  daysToEditRosterHistory?: number;
  fendraApp?: { isSelfFaceRegEnabled?: boolean };
}

export interface PartnerProduct {
  /** Opens in place of the app's own screens. */
  redirectURL?: string;
  /** A pay partner's pages, for the salary alone. */
  thirdPartyAppConfig?: {
    pages: { type: string; sourcePath: string }[];
    ssoConfig: { appId: string; samlReplyURL: string; protocol: string };
    containerConfig: { props: { section: { targetPageType: string; label: string }[] } };
  };
}

export type ProductList = Partial<Record<'TAVREL_AND_SHIFTS' | 'LEAVES' | 'SALARY', PartnerProduct>>;

/** Of all organisations, what the app shows of the person's own. */
export interface OrgSummary {
  name: string;
  brandColor: string;
  industry?: string;
}
