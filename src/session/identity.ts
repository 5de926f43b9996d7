import { keyValueStore } from '@/platform/storage';
import type { IdentityReply } from '@/store/types';
import { authConfig } from './authConfig';
import type { AxiosInstance } from 'axios';

export type Identity = IdentityReply['user'];
export type Policies = NonNullable<IdentityReply['policies']>;

/** The identity kept from the last start, so that a known person gets in without a network. */
export async function readStoredIdentity(): Promise<Identity | null> {
  const stored = await keyValueStore.getItem('userInfoData');
  if (!stored) return null;
  try {
    const identity = JSON.parse(stored) as Identity | null;
    return identity?.userId ? identity : null;
  } catch {
    return null;
  }
}

/** Null when the service answers without an identity. */
export async function fetchIdentity(http: AxiosInstance): Promise<IdentityReply | null> {
  const { status, data } = await http.get<IdentityReply>(`${authConfig.userinfo_endpoint}/info`);
  return (status === 200 || status === 201) && data?.user?.userId ? data : null;
}
