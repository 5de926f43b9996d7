import { authConfig, takeNewcomer } from '@/session';
import type { IdentityReply } from '@/store/types';
import { send } from '../requests';

/** Who is signed in, and what they may do. An answer that names nobody is a failure. */
export async function getEmployeeIdentityInfo(): Promise<IdentityReply> {
  const url = `${authConfig.userinfo_endpoint}/info`;
  const data = takeNewcomer() ?? (await send<IdentityReply | undefined>({ transaction: 'User info', url })).data;
  if (!data?.user?.orgId) throw new Error('The identity is empty');
  return data;
}
