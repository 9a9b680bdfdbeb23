import { DAY, secondsToMilliseconds } from '@/base/time/units';
import type { ContentDataClient } from '@/kit/clients/clientTypes';
import { ASSET_TYPE } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';
import type { Translate } from '@/kit/utilities/timeTexts';
import { MIME_TYPE } from '../core/constants';
import type { PlayerSource, SourceMetadata } from '../core/types';
import { formatFailure, readMessage, type StreamFailure } from './streamFailure';

/** Answers with the details of a stream, as the content client's `prepareStream` does. */
export type PrepareStream = ContentDataClient['prepareStream'];

interface StreamRequest {
  asset: Asset | undefined;
  /** Finds the preparer when one is needed: the client may be a stand-in that fails. */
  findPreparer: () => PrepareStream;
  isCasting: boolean;
  t: Translate;
}

export interface ResolvedStream {
  source?: PlayerSource;
  error?: StreamFailure | Error | null;
  errorMessage?: string;
}

/** Kinds of assets that name the format of their stream; any other kind is passed on as it is. */
const FORMATS: Record<string, string | undefined> = {
  [ASSET_TYPE.DASH]: MIME_TYPE.DASH,
  [ASSET_TYPE.HLS]: MIME_TYPE.HLS,
  [ASSET_TYPE.MP4]: MIME_TYPE.MP4_VIDEO,
  [ASSET_TYPE.MOVIE]: undefined,
};

function findStream(asset: Asset, findPreparer: () => PrepareStream): unknown {
  // Applications put addresses and functions where the CMS has a record.
  const { stream, drm } = asset as { stream?: unknown; drm?: unknown };
  if (!stream || asset.editionId) return findPreparer();
  if (typeof stream !== 'string') return typeof stream === 'function' ? stream : undefined;
  const type: string = asset.type;
  return { url: stream, mimeType: Object.hasOwn(FORMATS, type) ? FORMATS[type] : type, drm };
}

function getMetadata({ title, subtitle, startsAt, endsAt }: Asset): SourceMetadata {
  const texts = { title: title ?? '', description: subtitle ?? '' };
  const programStart = secondsToMilliseconds(startsAt ?? 0) || undefined;
  const programEnd = secondsToMilliseconds(endsAt ?? 0) || undefined;
  // So long is no programme, but the time for which something can be had.
  const isWindow = programStart && programEnd && Math.abs(programEnd - programStart) > DAY;
  return isWindow ? texts : { ...texts, programStart, programEnd };
}

const getPosters = ({ still, background, poster }: Asset) =>
  [still, background, poster].flatMap((url) => (url ? [{ url }] : []));

function createSource(asset: Asset, details: object): PlayerSource {
  const described = { posters: getPosters(asset), metadata: getMetadata(asset) };
  return { ...described, ...(details as { url: string }) };
}

/** Makes what the player is given of an asset. Never fails: the answer says why there is no source. */
export async function resolveStream(request: StreamRequest): Promise<ResolvedStream> {
  const { asset, findPreparer, isCasting, t } = request;
  const noAsset = `${t('error.F00.body', { errorCode: 'F00' })} - No Asset`;
  if (!asset) return { errorMessage: noAsset };
  let prepared: unknown;
  try {
    prepared = findStream(asset, findPreparer);
  } catch (failure) {
    return { error: failure instanceof Error ? failure : null, errorMessage: noAsset };
  }
  try {
    const details =
      typeof prepared === 'function' ? await prepared(asset, asset.id, isCasting) : prepared;
    const isUsable = typeof details === 'object' && details !== null;
    if (isUsable) return { source: createSource(asset, details) };
    return { error: { name: 'SOURCE_TYPE_EXCEPTION', message: '' }, errorMessage: '' };
  } catch (failure) {
    return { error: formatFailure(failure), errorMessage: readMessage(failure) };
  }
}
