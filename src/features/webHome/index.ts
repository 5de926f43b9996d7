export { FeedsView } from './FeedsView';
export { HomePWA } from './HomePWA';
export { HomeWebViewLoader } from './loaders';
export { fetchUserModuleStatus } from './moduleStatus';
export { isCompleted } from './onboarding';
