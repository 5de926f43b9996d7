import { callLimits } from '@/platform/callLimits';
import { keyValueStore } from '@/platform/storage';
import type { IdentityReply } from '@/store/types';
import { authConfig } from './authConfig';
import type { AxiosInstance } from 'axios';

export type Identity = IdentityReply['user'];
export type Policies = NonNullable<IdentityReply['policies']>;

/** Ids and names are texts to the app, also where the service has numbers. */
const readIdentity = (user: Identity) =>
  Object.fromEntries(
    Object.entries(user).map(([field, value]) => [field, typeof value === 'number' ? String(value) : value]),
  ) as unknown as Identity;

/** The identity kept from the last start, so that a known person gets in without a network. */
export async function readStoredIdentity(): Promise<Identity | null> {
  const stored = await keyValueStore.getItem('userInfoData');
  if (!stored) return null;
  try {
    const identity = JSON.parse(stored) as Identity | null;
    return identity?.userId ? readIdentity(identity) : null;
  } catch {
    return null;
  }
}

export async function fetchIdentity(http: AxiosInstance): Promise<IdentityReply> {
  const { data } = await http.get<IdentityReply | undefined>(`${authConfig.userinfo_endpoint}/info`, {
    timeout: callLimits.signIn,
  });
  if (!data?.user?.userId) throw new Error('The identity is empty');
  return { ...data, user: readIdentity(data.user) };
}
