import { manifest } from '../config/build';

/**
 * Newer code is run only when it is signed, so an update service without a certificate stops the build. Each version
 * of the app takes updates made for itself alone.
 */
export function updateSettings(url: string, certificate: string | undefined) {
  if (!url) return { updates: { enabled: false } };
  if (!certificate) throw new Error('UPDATES_URL is set without UPDATES_CERTIFICATE, the path of the signing certificate.');
  return {
    runtimeVersion: manifest.version,
    updates: {
      url,
      checkAutomatically: 'ON_ERROR_RECOVERY' as const, // the app asks by itself
      codeSigningCertificate: certificate,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' as const },
    },
  };
}
