export type RequestStatus = 'PENDING' | 'APPROVED' | 'REJECTED';

/** Whoever asks, as the attendance service sends it with the request. */
export interface Applicant {
  nameInLowerCase?: string;
  defaultRoleName?: string;
  siteName?: string;
  faceReg?: { faceUrl?: string };
  contacts?: { type?: string; contact?: string }[];
}

export interface Decision {
  isRejected: boolean;
  /** Time and date, as they are shown. */
  when: string;
}
