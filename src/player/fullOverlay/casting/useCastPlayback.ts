import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Asset } from '@/kit/guards/asset';
import { logError } from '@/kit/runtime/log';
import { MediaPlayerState } from '@/platform/googleCast/types';
import { SeekType } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerSource } from '../../core/types';
import { useIsCastConnected } from '../../data/castConnection';
import { useEventListener } from '../../hooks/useEventListener';
import { useGoogleCast } from './googleCast';
import {
  createLoadRequest,
  getLiveOffset,
  type PlaybackStart,
  readPlayer,
  readReceiver,
} from './handover';

interface CastPlaybackInputs {
  player: PlayerInstance | null | undefined;
  asset: Asset | undefined;
  /** As `useSourceManager` answers: prepared for whoever plays at the moment. */
  source: PlayerSource | null | undefined;
  /** Where the page itself would begin. */
  start?: PlaybackStart;
}

interface OfAsset<Value> {
  asset: Asset | undefined;
  value: Value;
}

const FROM_START: PlaybackStart = { startPosition: 0, startPositionType: SeekType.TIMESHIFT };

const identify = ({ url, metadata, ssai }: PlayerSource) =>
  JSON.stringify([url, metadata?.title, ssai]);

/**
 * Hands playback over to a receiver when a session begins, and takes it back at its end, each time at
 * the position of the other side. The outcome is what the engine host of the page is given: while a
 * receiver plays, the stream of this device stays there, paused.
 */
export function useCastPlayback({
  player,
  asset,
  source,
  start = FROM_START,
}: CastPlaybackInputs): PlaybackStart & { source: PlayerSource | null } {
  const client = useGoogleCast();
  const isCasting = useIsCastConnected();
  /** The last stream that was meant for this device. */
  const [own, setOwn] = useState<OfAsset<PlayerSource> | null>(null);
  const [resume, setResume] = useState<OfAsset<PlaybackStart> | null>(null);
  const wasCasting = useRef(false);
  const left = useRef<OfAsset<PlaybackStart>>(null);
  const liveOffset = useRef(0);
  const latestLoad = useRef<PlayerSource>(null);

  if (!isCasting && source && source !== own?.value) setOwn({ asset, value: source });

  const handOver = (stream: PlayerSource) => {
    if (!client || !asset) return;
    const { mediaStatus } = client.getSnapshot();
    const isThere =
      mediaStatus?.mediaInfo?.contentId === asset.id &&
      mediaStatus.playerState !== MediaPlayerState.IDLE;
    // The page was opened anew while its film goes on.
    if (isThere) return;
    const from = left.current?.asset === asset ? left.current.value : start;
    liveOffset.current = getLiveOffset(asset, from);
    latestLoad.current = stream;
    client
      .getRemoteMediaClient()
      .loadMedia(createLoadRequest(asset, stream, from))
      .catch((error) => {
        logError(error);
        // Otherwise it would play nowhere. A load that gave way to another one fails as well.
        const isRefused = latestLoad.current === stream && client.getSnapshot().isConnected;
        if (isRefused) client.getSessionManager().endCurrentSession().catch(logError);
      });
  };

  const begin = () => {
    left.current = { asset, value: readPlayer(player) ?? start };
    player?.pause();
  };

  const end = () => {
    const status = client?.getLastStatus();
    const isOfAsset = status?.mediaInfo?.contentId === asset?.id;
    const isLeft = left.current?.asset === asset;
    if (status && isOfAsset) setResume({ asset, value: readReceiver(status) });
    else setResume({ asset, value: (isLeft && left.current?.value) || start });
  };

  const follow = useEffectEvent((isCastingNow: boolean) => {
    if (isCastingNow === wasCasting.current) return;
    wasCasting.current = isCastingNow;
    if (isCastingNow) begin();
    else end();
  });
  useEffect(() => follow(isCasting), [isCasting]);

  const shown = isCasting || own?.asset === asset ? (own?.value ?? null) : null;
  const hosted = useRef('');

  const takeBack = (stream: PlayerSource) => {
    if (!resume) return;
    setResume(null);
    // The host loads a stream with another address by itself, from where it is told to begin.
    if (resume.asset !== asset || identify(stream) !== hosted.current) return;
    player?.seek(resume.value.startPosition, resume.value.startPositionType);
    player?.play();
  };
  const give = useEffectEvent((stream: PlayerSource) =>
    isCasting ? handOver(stream) : takeBack(stream),
  );
  useEffect(() => {
    if (source) give(source);
  }, [source]);
  useEffect(() => {
    hosted.current = shown ? identify(shown) : '';
  }, [shown]);

  // Otherwise both would play.
  useEventListener('play', isCasting ? () => player?.pause() : undefined, player);

  const seekInWindow = useEffectEvent(() => {
    const { mediaStatus } = client?.getSnapshot() ?? {};
    const window = mediaStatus?.liveSeekableRange;
    if (!client || !window || !liveOffset.current || mediaStatus.mediaInfo?.contentId !== asset?.id)
      return;
    const position = window.endTime + liveOffset.current;
    liveOffset.current = 0;
    client.getRemoteMediaClient().seek({ position }).catch(logError);
  });
  useEffect(() => client?.subscribe(() => seekInWindow()), [client]);

  return { ...(resume?.asset === asset && resume ? resume.value : start), source: shown };
}
