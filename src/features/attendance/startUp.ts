export { followOtherTabs } from './marking/serviceLogs';
export { keepSending } from './sending/keepSending';
