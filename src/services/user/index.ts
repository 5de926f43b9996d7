export { askOwnRecordEarly, fetchOwnRecord, getEmployeeProfileInfo } from './employeeProfile';
export { fetchFaceRegistration, getEmployeeFaceInfo } from './faceRegistration';
export { getUserData, storeLanguage } from './getUserData';
export { getOrgInfo } from './orgInfo';
export { getCompoffLeaveConfig, getOrgConfig, getProductConfig } from './organisation';
export { getPreferredLanguage, setPreferredLanguage } from './language';
export { getEmployeeProfile, getTimeStamp, getUserModuleStatus } from './smallLoads';
export { setFcmTokenToFirebase } from './deviceToken';
export * from './flags';
