export { changeEmployee, type ReceivedRecord, type Whose } from './changeEmployee';
export { exitSource, isLeftForExit } from './exitContacts';
/** Each look-up has two forms: `fetch…` fails as the call does, `get…` gives an empty answer instead. */
export {
  fetchEmployee,
  getAppliedLeaveUserDetails,
  getEmpDetail,
  getSupervisorDetails,
} from './records';
export { fetchTags, getTags, type Tags } from './tags';
