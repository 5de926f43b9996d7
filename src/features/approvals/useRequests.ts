import { useEffect, useMemo, useState } from 'react';
import type { Outcome } from '@/services/requests';
import { usePages } from '@/ui/kit/page/usePages';
import { createPageTurns, type RequestPage } from './requestPages';
import type { RequestStatus } from './types';

export interface RequestDecision {
  status: Exclude<RequestStatus, 'PENDING'>;
  /** Why it's refused. */
  comment: string;
}

/** What the manager looks at: a tab, and what its filter lets through. */
export interface RequestQuestion<Filter> {
  status: RequestStatus;
  filter?: Filter;
}

export interface RequestService<Request, Filter> {
  askPage(question: RequestQuestion<Filter>, page: number): Promise<RequestPage<Request>>;
  send(request: Request, decision: RequestDecision): Promise<Outcome<unknown>>;
  /** Adds the decision to a request, which stays on screen. */
  decided(request: Request, decision: RequestDecision): Request;
}

/** The requests that people send to their manager, and their decisions. */
export function useRequests<Request extends { uuid: string }, Filter>(service: RequestService<Request, Filter>) {
  const [question, show] = useState<RequestQuestion<Filter>>({ status: 'PENDING' });
  const [turns] = useState(createPageTurns);
  const { rows: loaded, changeRows, ...pages } = usePages<Request>((page) =>
    turns.load(page === 1, (next) => service.askPage(question, next)),
  );
  const { onLoad, onRefresh } = pages;
  useEffect(() => onLoad(), [question, onLoad]);
  // New requests move others down, which then come again with the next page.
  const rows = useMemo(() => [...new Map(loaded.map((request) => [request.uuid, request])).values()], [loaded]);

  return {
    ...question,
    /** Loads the list anew, also for the same question. */
    show,
    list: { ...pages, rows },
    async decide(request: Request, decision: RequestDecision) {
      const outcome = await turns.decide(() => service.send(request, decision));
      // The decision may have arrived although its answer was lost, or somebody else has decided first.
      if ('error' in outcome) onRefresh();
      else changeRows((each) => (each.uuid === request.uuid ? service.decided(each, decision) : each));
      return outcome;
    },
  };
}
