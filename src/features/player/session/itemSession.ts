import { createStore } from 'zustand';
import { isOffline, whenOnline } from '@/base/device';
import type { Api } from '@/data/api';
import { isNoNetwork } from '@/models/failures/failureKinds';
import type { ContinueWatchingRecord } from '@/models/records/catalogue';
import type { StreamOptions, StreamService, StreamUrlResult } from '@/models/records/television';
import {
  getStreamOptionsByType,
  getStreamTypeByItemType,
  isLiveTv,
} from '@/models/rules/assetHelpers';
import { SeekType } from '@/player/core';
import type { PlayRequest } from '@/shared/player';
import {
  checkContinueWatching,
  isWorthResuming,
  shouldHaveContinueWatching,
} from '../rules/continueWatching';
import { isSameItem } from '../rules/playerHelpers';
import type { ItemStreamData, PlayerSession } from './types';

interface ItemSessionValue {
  /** Stays while the next stream is on its way. */
  session: PlayerSession | undefined;
  isLoading: boolean;
  /** The stored position that the viewer is being asked about. */
  continueWatchingData: ContinueWatchingRecord | undefined;
  /** The failure of the latest request is on the screen. */
  modalDisplayed: boolean;
}

interface ItemSessionSurroundings {
  api: Pick<Api, 'fetchStreamUrl' | 'fetchContinueWatching'>;
  getVideoProfile: () => string | undefined;
  isContinueWatchingEnabled: () => boolean;
  showFailure: (error: unknown, playerData: PlayRequest) => void;
  sendEndEvent: (modelType: string, id: number | string | undefined) => void;
}

interface StreamPosition {
  startTime?: number;
  streamType?: StreamService;
  startPositionType?: SeekType;
}

interface StreamRequest {
  key: string;
  answer: Promise<StreamUrlResult>;
}

type FoundStream =
  | { key: string; kept: PlayerSession; stream?: undefined }
  | { key: string; kept?: undefined; stream: ItemStreamData };

/** Resolves with whether the stream is there; after a failure the viewer has been told already. */
export type GetStreamData = (
  startTime?: number,
  streamType?: StreamService,
  startPositionType?: SeekType,
) => Promise<boolean>;

function toStreamData(
  answer: StreamUrlResult,
  streamType: StreamService,
  { startTime = 0, startPositionType = SeekType.TIMESHIFT }: StreamPosition,
): ItemStreamData {
  const stored = streamType === 'LIVE' ? answer.continueWatchingInfo : null;
  return {
    streamUrl: answer.url,
    streamType,
    streamData: answer,
    startTime: stored?.stopTimeInMillis ?? startTime,
    startPositionType,
    maxTimeshift: answer.timeshift * 1000,
  };
}

/** Finds the stream for what is to be played. Whatever happens, the newest wish counts. */
export function createItemSession({
  api,
  getVideoProfile,
  isContinueWatchingEnabled,
  showFailure,
  sendEndEvent,
}: ItemSessionSurroundings) {
  const store = createStore<ItemSessionValue>()(() => ({
    session: undefined,
    isLoading: false,
    continueWatchingData: undefined,
    modalDisplayed: false,
  }));
  let playerData: PlayRequest | undefined;
  /** Numbers the wishes; answers to older ones are dropped. */
  let latest = 0;
  /** The request that led to the present stream, and the one under way. */
  let openKey = '';
  let pending: StreamRequest | undefined;

  /** Without the network a screen of its own says so, until the network is back. */
  async function fetchStream(options: StreamOptions, isWanted: () => boolean) {
    for (;;) {
      try {
        return await api.fetchStreamUrl(options);
      } catch (error) {
        if (!isNoNetwork(error) || !(await isOffline())) throw error;
        await whenOnline();
        if (!isWanted()) throw error;
      }
    }
  }

  function ask(key: string, options: StreamOptions): Promise<StreamUrlResult> {
    if (pending?.key === key) return pending.answer;
    const request: StreamRequest = {
      key,
      answer: fetchStream(options, () => playerData !== undefined && pending === request),
    };
    pending = request;
    const forget = () => {
      if (pending === request) pending = undefined;
    };
    request.answer.then(forget, forget);
    return request.answer;
  }

  async function findStream(
    { item, isTrailer }: PlayRequest,
    position: StreamPosition,
    mayKeep: boolean,
  ): Promise<FoundStream> {
    const wantedType = position.streamType ?? getStreamTypeByItemType(item);
    const options = await getStreamOptionsByType(item, wantedType, getVideoProfile());
    if (isTrailer) options.trailer = true;
    options.startTime = position.startTime ?? 0;
    const key = JSON.stringify(options);
    const { session } = store.getState();
    if (mayKeep && session && key === openKey) return { key, kept: session };
    const answer = await ask(key, options);
    return { key, stream: toStreamData(answer, options.service, position) };
  }

  /** `mayKeep`: the stream that plays will do if it is the same one. */
  async function open(
    position: StreamPosition,
    mayKeep: boolean,
    offer?: Promise<ContinueWatchingRecord | null>,
  ): Promise<boolean> {
    const asked = playerData;
    if (!asked) return false;
    latest += 1;
    const number = latest;
    // The question stays until its answer can be shown: without it the stream from the beginning would
    // play, and count as a new visit to the item.
    store.setState({ isLoading: true, modalDisplayed: false });
    try {
      const [found, record = null] = await Promise.all([
        findStream(asked, position, mayKeep),
        offer,
      ]);
      if (number !== latest) return false;
      openKey = found.key;
      // The item may have been asked for again while its stream was on the way.
      const played = { playerData: playerData ?? asked, item: (playerData ?? asked).item };
      store.setState({
        isLoading: false,
        session: found.kept
          ? { ...found.kept, ...played }
          : { ...played, number, stream: found.stream },
        continueWatchingData: record && isWorthResuming(record) ? record : undefined,
      });
      return true;
    } catch (error) {
      if (number !== latest) return false;
      store.setState({ isLoading: false, modalDisplayed: true, continueWatchingData: undefined });
      showFailure(error, asked);
      return false;
    }
  }

  return {
    store,

    /** To call with each record that the player is given. */
    async start(next: PlayRequest): Promise<void> {
      const isKnownItem = isSameItem(next.item, playerData?.item);
      playerData = next;
      if (next.isLiveRecording && isKnownItem) {
        const { session } = store.getState();
        if (session && isSameItem(session.item, next.item)) {
          store.setState({ session: { ...session, playerData: next, item: next.item } });
        }
        return;
      }
      const { item, offline, isTrailer, shouldRewindToStart } = next;
      if (offline) {
        latest += 1;
        store.setState({ isLoading: false, modalDisplayed: true });
        showFailure(new Error(), next);
        return;
      }
      const asksToContinue =
        isContinueWatchingEnabled() && shouldHaveContinueWatching(item, offline, isTrailer);
      const position: StreamPosition =
        shouldRewindToStart && isLiveTv(item)
          ? { streamType: 'ARCHIVE', startPositionType: SeekType.UTC }
          : {};
      await open(position, true, asksToContinue ? checkContinueWatching(item, api) : undefined);
    },

    /** The player itself wants another place or kind of stream, so one is always asked for. */
    getStreamData: ((startTime, streamType, startPositionType) =>
      open({ startTime, streamType, startPositionType }, false)) as GetStreamData,

    onContinueWatching(): Promise<boolean> {
      const startTime = store.getState().continueWatchingData?.stopTimeInMillis;
      // As it was reported: with the advertisements before it.
      return open({ startTime, startPositionType: SeekType.CURRENT_TIME }, false);
    },

    /** Plays the stream that the start has found. */
    onRestart(): void {
      if (playerData) sendEndEvent(playerData.item.modelType, playerData.item.getId());
      store.setState({ continueWatchingData: undefined });
    },

    /** Answers that are still on the way concern nobody any more. */
    end(): void {
      latest += 1;
      playerData = undefined;
    },
  };
}
