import * as t from 'io-ts';
import { createGuard } from './guardKit';

export const ImageGuard = createGuard(
  'Image',
  { url: t.string },
  { size: createGuard('ImageSize', { width: t.number, height: t.number }) },
);

/** Pictures of an asset by their use, each in several sizes. */
export const AssetImagesGuard = t.record(t.string, t.array(ImageGuard), 'AssetImages');
