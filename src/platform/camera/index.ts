export { cameraModule } from './cameraModule';
export { CameraHost } from './CameraHost';
export type { CameraWords } from './words';
export type { CameraEvents, CameraModule, CameraTexts, CaptureEvent, FaceRegistrationEvent } from './types';
