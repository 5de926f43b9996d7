import { useState } from 'react';

/** A request that lies open: as the list has it, and no longer than the list has it. */
export function useListed<Request extends { uuid: string }>(rows: readonly Request[]) {
  const [id, setId] = useState<string>();
  const listed = rows.find(({ uuid }) => uuid === id);
  if (id !== undefined && !listed) setId(undefined);
  return [listed, (request?: Request) => setId(request?.uuid)] as const;
}
