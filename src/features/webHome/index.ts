export { FeedsView } from './FeedsView';
export { HomePWA } from './HomePWA';
export { HomeWebViewLoader } from './loaders';
export { fetchUserModuleStatus, isCompleted } from './moduleStatus';
