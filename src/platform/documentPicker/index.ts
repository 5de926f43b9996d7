export { documentPicker } from './documentPicker';
export type { PickedDocument } from './types';
