/** What the approvals of logs, leaves and optional holidays share. The filter's frame is in `src/ui/kit/filters`. */
export { CommentSheet } from './CommentSheet';
export { DecisionButtons } from './DecisionButtons';
export { Face } from './Face';
export { tellLocked } from './lockedRequest';
export { NoRequests } from './NoRequests';
export type { Decide } from './DecisionButtons';
export { RequestCard } from './RequestCard';
export { createPageTurns, isLastPage, joinPage, nextPageOf } from './requestPages';
export { RequestSheet } from './RequestSheet';
export { RequestTabs } from './RequestTabs';
export type { Applicant, Decision, RequestStatus } from './types';
export { useCardHandlers } from './useCardHandlers';
export { useListed } from './useListed';
