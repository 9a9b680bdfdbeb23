import { useState } from 'react';
import { usePlatformRoute } from '@/kit/clients/kitNavigation';
import type { Asset } from '@/kit/guards/asset';

interface Params {
  asset?: Asset;
  isStartOver?: boolean;
}

/** From its beginning a programme is no live television, although it is still on air. */
export const fromStart = (asset: Asset): Asset => ({ ...asset, isStartOver: true, isLive: false });

/** What the page plays. Tiles in browsers hand the asset over by itself; the overlay changes it. */
export function usePlayed(): Asset {
  // By the record of the route, which stays the same: the stream is asked for once for each.
  const params = usePlatformRoute()?.params as Asset | Params;
  const [first] = useState(params);
  const { asset, isStartOver } = params as Params;
  if (!asset) return params as Asset;
  // The parameter outlives the asset that it was meant for.
  return isStartOver && asset === (first as Params).asset ? fromStart(asset) : asset;
}
