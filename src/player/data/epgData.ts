/*
 * Narrows a list of channels down to what belongs beside the asset that plays, and finds what is
 * on air. The check for live television serves the hook that requests the channels as well as
 * createEpgData, so both agree on when there is a list. createEpgData keeps the order it is given;
 * sorting has to come before it.
 */
import { ASSET_TYPE } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';
import type { Broadcast } from '@/kit/guards/broadcast';
import type { Channel } from '@/kit/guards/channel';
import { isWithinInterval } from '../hooks/times/windows';
import type { PlayerEpgData } from './types';

const PROGRAMMES: string[] = [ASSET_TYPE.EPG, ASSET_TYPE.BROADCAST];
const NO_CHANNELS: PlayerEpgData = { channels: [] };

/**
 * A channel is live by its kind alone; a programme needs isLive to be exactly true, so a recording
 * gets no channels.
 */
export const isLiveTelevision = ({ type, isLive }: Asset): boolean =>
  type === ASSET_TYPE.CHANNEL || (isLive === true && PROGRAMMES.includes(type));

/**
 * Sorts a copy, so the list handed in keeps its order.
 */
export const sortChannels = (channels: Channel[]): Channel[] =>
  channels.toSorted((one, other) => one.number - other.number);

function findPlayingChannel(asset: Asset): string | null | undefined {
  if (asset.type === ASSET_TYPE.CHANNEL) return asset.id;
  if (asset.type !== ASSET_TYPE.BROADCAST) return undefined;
  const { broadcastMetadata } = asset as { broadcastMetadata?: { channelId?: string } };
  // The channel that the asset itself names wins over the one in its metadata.
  return asset.channelId ?? broadcastMetadata?.channelId;
}

/** The channels beside an asset. Those of live television don't belong to a film played after it. */
export function createEpgData(asset: Asset | undefined, channels: Channel[] = []): PlayerEpgData {
  if (!asset || !isLiveTelevision(asset)) return NO_CHANNELS;
  const playing = findPlayingChannel(asset);
  const now = Date.now();
  return {
    channels: channels.map((channel) => ({
      channel,
      isCurrentlyPlaying: channel.id === playing,
      currentProgram: channel.programs?.find(({ start, end }) => start <= now && now < end),
      allowsRestart: channel.allowsRestart ?? true,
    })),
  };
}

/** The programmes on air at a moment, at most one for each channel. */
export function filterForNow(
  data: PlayerEpgData | null | undefined,
  now = Date.now(),
): Broadcast[] {
  // A channel without programmes, or with none that matches, adds an empty list, which flatMap
  // drops.
  const isOnAir = (programme: Broadcast) => isWithinInterval(now, programme);
  return (data?.channels ?? []).flatMap(({ channel }) => channel.programs?.find(isOnAir) ?? []);
}
