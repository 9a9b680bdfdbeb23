/*
 * Describes a playable stream. Its data may be missing, but if present needs both the licence and
 * the certificate URL.
 */
import * as t from 'io-ts';
import { createGuard, nullable } from './guardKit';

export const StreamGuard = createGuard(
  'Stream',
  { url: t.string, type: t.string, drm: t.string },
  {
    advertisement: t.string,
    data: createGuard('DrmData', { licenseUrl: t.string, certificateUrl: t.string }),
    thumbnails: t.unknown,
    subtitles: nullable(t.array(t.UnknownRecord)),
  },
);
