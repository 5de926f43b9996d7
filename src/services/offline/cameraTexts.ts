import type { CameraTexts } from '@/platform/camera/types';
import { setKeyTranslate } from '@/languages';

/** What the camera shows, in the language of the moment. */
export const keyTransitionForNativeCameraText = (): CameraTexts => ({
  blink_your_eyes: setKeyTranslate('fendra_app.please_blink_your_eyes'),
  camera_access_is_denied: setKeyTranslate('fendra_app.camera_access_is_denied'),
  please_provide_camera_access_from_iPhone_settings: setKeyTranslate(
    'fendra_app.please_provide_camera_access_from_iPhone_settings',
  ),
  cancel: setKeyTranslate('fendra_app.cancel'),
  settings: setKeyTranslate('fendra_app.settings'),
});
