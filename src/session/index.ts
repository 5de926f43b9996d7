export { apiRetry, handleRedirectUri, http, identify, session, signOut, startSession } from './session';
export type { SessionFailure, SessionListener, SessionState } from './session';
export type { Identity, Policies } from './identity';
export { authConfig, headers } from './authConfig';
export { createSignInRequest } from './signInRequest';
export { AuthContext, DeviceContext, type AuthState, type DeviceState } from './contexts';
export { useSession } from './useSession';
