/** These screens share most of their code, so they load in one piece. */
export { default as GuidelinesPage } from './guidelines/GuidelinesPage';
export { default as OfficialDetailPage } from './official/OfficialDetailPage';
export { default as SeparationRequestPage } from './request/SeparationRequestPage';
export { default as SeparationRequests } from './requests/SeparationRequests';
export { default as ClearanceFormPage } from './clearance/ClearanceFormPage';
