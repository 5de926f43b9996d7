import type { ReactNode } from 'react';

export interface HomePWAProps {
  /** Where the firm's web app starts for this use. */
  uri: string;
  /** Empty for the web profile. */
  type?: 'HOME' | 'FEED' | '';
  /** A learning module comes before the home page. */
  isMandateModule?: boolean;
  /** The page can't be loaded. */
  onNetworkFailure?: () => void;
  /** Stands under the home page. */
  foot?: ReactNode;
}

export interface HomeWebViewProps extends HomePWAProps {
  /** The page is that of an unfinished module, or waits for it. */
  mustFinishModule: boolean;
}
