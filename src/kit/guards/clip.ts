/*
 * Narrows an asset to a clip by pinning `type` to one value; it adds no further fields.
 */
import * as t from 'io-ts';
import { ASSET_TYPE } from '../constants/modelEnums';
import { AssetGuard } from './asset';
import { extendGuard } from './guardKit';

export const ClipGuard = extendGuard('Clip', AssetGuard, { type: t.literal(ASSET_TYPE.CLIP) }, {});
export type Clip = t.TypeOf<typeof ClipGuard>;
