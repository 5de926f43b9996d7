import type { WebPageProps } from '@/platform/webPage';
import type { PartnerProduct, ProductList } from '@/store/types';

export type PartnerApp = NonNullable<PartnerProduct['thirdPartyAppConfig']>;
export type MenuItem = PartnerApp['containerConfig']['props']['section'][number];

export interface PartnerParams {
  /** A page to show as it is. */
  uri?: string;
  key?: keyof ProductList;
  /** Further settings of the web page. */
  extraProps?: Partial<WebPageProps>;
  /** What was chosen from the partner's menu. */
  item?: MenuItem;
}
