import { config } from '@/platform/config';
import { addressOf, listIn, send } from '@/services/requests';
import type { MenuItem, PartnerApp } from './types';

/** Fills in the names in braces. One without a value stays as it is. */
export const strSub = (template: string, values: Record<string, string | undefined>) =>
  template.replace(/\{(\w+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) && values[name] ? encodeURIComponent(values[name]) : placeholder,
  );

interface SignOn {
  orgId: string;
  appId: string;
  replyURL: string;
  nextURL: string;
}

/** Signs the person on to the partner's app. Gives the page that leads there. */
async function initSSO({ orgId, appId, replyURL, nextURL }: SignOn): Promise<{ content?: string }> {
  const url = addressOf(config.BASE_IDENTITY_URL_v2)`/org/${orgId}/apps/${appId}/sso/init/bindings/http-post`;
  return (await send<{ content?: string }>({ method: 'POST', url, body: { replyURL, nextURL } })).data;
}

interface Person {
  orgId?: string;
  empId?: string;
}

/** The page behind a menu item, signed on. */
export async function openItem({ pages, ssoConfig }: PartnerApp, item: MenuItem, { orgId = '', empId }: Person) {
  const page = listIn(pages).find(({ type }) => type === item.targetPageType);
  if (!page) throw new Error(`The partner has no page for ${item.targetPageType}`);
  const nextURL = strSub(page.sourcePath, { orgId, empId });
  return (await initSSO({ orgId, appId: ssoConfig.appId, replyURL: ssoConfig.samlReplyURL, nextURL })).content;
}
