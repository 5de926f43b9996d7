export { addressOf, PathText } from './address';
export { answerOf, failureMessage, statusOf, type FailureField } from './failure';
export { formUrl } from './formUrl';
export { generateUUID } from './generateUUID';
export { getEmpFaceRegImage } from './getEmpFaceRegImage';
export { request, type Outcome, type Request, type RequestKinds } from './request';
export { send, type Call } from './send';
export { apiRetry } from '@/session';
export { checkPermission } from '@/store/permissions';
