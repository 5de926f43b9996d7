export {
  captures,
  clearForgottenPictures,
  deleteImageLogs,
  getAllDbData,
  getAllDbDataLogs,
  setupSchema,
  signedInEmployee,
  storeFilePathOnDb,
} from './captures';
export type { FullPictureRow, NewCapture } from './captureRows';
export { toPictureRow, toRow } from './captureRows';
export type { CaptureStore } from './captureStore';
export { filterEvent } from './cameraEvent';
export { keyTransitionForNativeCameraText } from './cameraTexts';
export { arrayBufferToJpg, getImagePathToBase64, readPicture, removeAllStoredImages } from './pictureFiles';
export { joinSiteShift, readSiteShift, refusalWords, type Refusal } from './siteShift';
