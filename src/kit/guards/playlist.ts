/*
 * Describes a list of assets with its paging numbers, which may be absent; items must be there,
 * even if empty.
 */
import * as t from 'io-ts';
import { AssetGuard } from './asset';
import { createGuard, nullable } from './guardKit';

export const PlaylistGuard = createGuard('Playlist', {
  externalLink: nullable(t.string),
  total: nullable(t.number),
  size: nullable(t.number),
  offset: nullable(t.number),
  items: t.array(AssetGuard),
});
export type Playlist = t.TypeOf<typeof PlaylistGuard>;
