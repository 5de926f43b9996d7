export { getLeaveMgmtConfig } from './service';
