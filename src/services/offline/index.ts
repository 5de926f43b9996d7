export {
  clearForgottenPictures,
  deleteFullFaceImage,
  deleteImage,
  deleteImageLogs,
  getAllDbData,
  getAllDbDataLogs,
  getFullImageDbData,
  getItemFromDB,
  setupSchema,
  storeCapturePosition,
  storeFilePathOnDb,
  storeFilePathOnDbLogs,
  storeFullImageOnDb,
} from './captures';
export type { CaptureRow, FullPictureRow, NewCapture } from './captureRows';
export { filterEvent } from './cameraEvent';
export { keyTransitionForNativeCameraText } from './cameraTexts';
export { liveMarkings } from './liveMarkings';
export { arrayBufferToJpg, getImagePathToBase64, readPicture, removeAllStoredImages } from './pictureFiles';
export { onCaptureRefused, type SyncMode } from './refusedListeners';
export { sendMarking } from './sendMarking';
export { joinSiteShift, readSiteShift, refusalWords, type Refusal, type SiteShift } from './siteShift';
export { holdsUpLaterOnes, uploadTimeout, type RefusedCapture } from './sync';
export { syncPendingLogs, syncPhotos } from './syncPhotos';
export { inUploadTurn } from './uploadTurns';
export { judgeMarking, type Outcome } from './verdict';
