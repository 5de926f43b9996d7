export { cameraModule } from './cameraModule';
export { CameraHost } from './CameraHost';
export type { CameraEvents, CaptureEvent, FaceRegistrationEvent } from './types';
