import type { DrmDescriptor } from '../../types';

const KEY_SYSTEMS: Record<DrmDescriptor['type'], string> = {
  widevine: 'com.widevine.alpha',
  playready: 'com.microsoft.playready',
  fairplay: 'com.apple.fps',
  clearkey: 'org.w3.clearkey',
};

export function toDrmConfiguration(descriptors: DrmDescriptor[] = []) {
  const servers: Record<string, string> = {};
  const advanced: Record<string, object> = {};
  for (const { type, licenseServer, headers, certificateUrl } of descriptors) {
    const system = KEY_SYSTEMS[type];
    servers[system] = licenseServer;
    advanced[system] = {
      ...(headers && { headers }),
      ...(certificateUrl && { serverCertificateUri: certificateUrl }),
    };
  }
  return { servers, advanced };
}
