/**
 * Builds picture addresses by appending a size query, looked up by device, kind and quality. These
 * types are the keys of the table, so a new member does not compile until it has sizes.
 */
export type ImageKind = 'PREVIEW' | 'POSTER';
export type ImageQuality = 'LOW' | 'HIGH';
export type ImageDevice = 'MOBILE' | 'TV';

const SIZES: Record<ImageDevice, Record<ImageKind, Record<ImageQuality, string>>> = {
  MOBILE: {
    PREVIEW: { LOW: '?w=336', HIGH: '?w=1280' },
    POSTER: { LOW: '?h=507', HIGH: '?h=507' },
  },
  TV: {
    PREVIEW: { LOW: '?w=220', HIGH: '?w=953' },
    POSTER: { LOW: '?h=507', HIGH: '?h=507' },
  },
};

/** Picture addresses of the back ends carry no query of their own. */
export function getResizeImageUrl(
  url: string | null | undefined,
  kind: ImageKind = 'PREVIEW',
  quality: ImageQuality = 'HIGH',
  device: ImageDevice = 'MOBILE',
): string | undefined {
  // An empty address gives undefined too, never a bare query.
  return url ? `${url}${SIZES[device][kind][quality]}` : undefined;
}
