/** What the approvals of logs, leaves and optional holidays share. The filter's frame is in `src/ui/kit/filters`. */
export { CommentSheet } from './CommentSheet';
export { DecisionButtons } from './DecisionButtons';
export { Face } from './Face';
export { proofOfDecision } from './proofOfDecision';
export type { Decide } from './DecisionButtons';
export { RequestCard } from './RequestCard';
export { RequestFilterBar } from './RequestFilterBar';
export { RequestList } from './RequestList';
export { RequestSheet } from './RequestSheet';
export { RequestSlider } from './RequestSlider';
export { RequestTabs } from './RequestTabs';
export type { Applicant, Decision, RequestStatus } from './types';
export { useCardHandlers } from './useCardHandlers';
export { useDecision } from './useDecision';
export { useListed } from './useListed';
export { useRequests, type RequestDecision, type RequestQuestion, type RequestService } from './useRequests';
