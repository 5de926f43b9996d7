import { send, type Call } from '@/services/requests';

/** Asks for a number; none counts as 0. */
export async function fetchCount(call: Call): Promise<number> {
  const { data } = await send<{ count?: number } | undefined>({ ...call, hasClient: true });
  if (typeof data !== 'object') throw new Error('The answer holds no count');
  return data?.count ?? 0;
}
