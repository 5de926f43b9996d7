import { useState } from 'react';

/** The open request as it is in the list now. Nothing once it has left the list. */
export function useListed<Request extends { uuid: string }>(rows: readonly Request[]) {
  const [id, setId] = useState<string>();
  const listed = rows.find(({ uuid }) => uuid === id);
  if (id !== undefined && !listed) setId(undefined);
  return [listed, (request?: Request) => setId(request?.uuid)] as const;
}
