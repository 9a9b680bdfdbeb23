import { createReplay } from './replay';
import { createSnapshots } from './snapshots';
import {
  type CastDevice,
  type CastMediaStatus,
  CastState,
  type GoogleCastClient,
  MediaPlayerState,
} from './types';

export interface CastScript {
  /** The receivers around; none hides the button. */
  devices: readonly CastDevice[];
  /** No session with it comes about. */
  refusedDeviceId?: string;
  /** When an answer arrives. One that is dropped is an answer that never comes. */
  deliver: (answer: () => void) => void;
}

const ANSWER_TIME = 600;
const FIRST_VOLUME = 0.4;

const describe = (deviceId: string, friendlyName: string, modelName: string): CastDevice => ({
  deviceId,
  friendlyName,
  modelName,
});

/** Two are of one model, as in a home with one in each room. */
export const SCRIPTED_RECEIVERS = [
  describe('living-room', 'Living room', 'Chromecast'),
  describe('bedroom', 'Bedroom', 'Chromecast'),
  describe('kitchen', 'Kitchen display', 'Nest Hub'),
];

/**
 * Plays Google's client and the receivers around, for browsers and tests. A receiver plays what it is
 * handed by the clock, without a picture. Refusals and answers may be changed at any time.
 */
export function createScriptedCast(changes: Partial<CastScript> = {}) {
  const script: CastScript = {
    devices: SCRIPTED_RECEIVERS,
    deliver: (answer) => void setTimeout(answer, ANSWER_TIME),
    ...changes,
  };
  const { getSnapshot, getLastStatus, subscribe, change } = createSnapshots();
  const withReplay = createReplay(() => getSnapshot().mediaStatus);

  const getIdleState = () =>
    script.devices.length > 0 ? CastState.NOT_CONNECTED : CastState.NO_DEVICES_AVAILABLE;

  function changeMedia(next: Partial<CastMediaStatus>) {
    const { mediaStatus } = getSnapshot();
    if (!mediaStatus) throw new Error('Nothing is loaded');
    change({ mediaStatus: { ...mediaStatus, ...getLastStatus(), ...next } });
  }

  function end() {
    change({
      isConnected: false,
      castDevice: null,
      mediaStatus: null,
      castState: getIdleState(),
    });
  }

  const answer = <Result>(give: () => Result) =>
    new Promise<Result>((resolve, reject) => {
      script.deliver(() => {
        try {
          resolve(give());
        } catch (error) {
          reject(error);
        }
      });
    });

  function connect(device: CastDevice) {
    // Calls from before the answer may have ended it already.
    if (getSnapshot().castState !== CastState.CONNECTING) return;
    if (device.deviceId === script.refusedDeviceId) end();
    else change({ castState: CastState.CONNECTED, isConnected: true, castDevice: device });
  }

  const client: GoogleCastClient = {
    getSnapshot,
    getLastStatus,
    subscribe,
    getSessionManager: () => ({
      async startSession(deviceId) {
        const device = script.devices.find((one) => one.deviceId === deviceId);
        if (!device) return false;
        change({ castState: CastState.CONNECTING });
        script.deliver(() => connect(device));
        return true;
      },
      endCurrentSession: () => answer(end),
    }),
    getRemoteMediaClient: () =>
      withReplay({
        loadMedia: ({ mediaInfo, startTime = 0 }) =>
          answer(() => {
            if (!getSnapshot().isConnected) throw new Error('No receiver is connected');
            change({
              mediaStatus: {
                playerState: MediaPlayerState.PLAYING,
                volume: getSnapshot().mediaStatus?.volume ?? FIRST_VOLUME,
                streamPosition: startTime,
                mediaInfo,
              },
            });
          }),
        play: () =>
          answer(() => {
            if (getSnapshot().mediaStatus?.playerState === MediaPlayerState.IDLE)
              throw new Error('Nothing is loaded');
            changeMedia({ playerState: MediaPlayerState.PLAYING });
          }),
        pause: () => answer(() => changeMedia({ playerState: MediaPlayerState.PAUSED })),
        seek: ({ position }) => answer(() => changeMedia({ streamPosition: position })),
        setStreamVolume: (volume) => answer(() => changeMedia({ volume })),
      }),
  };

  const setDevices = (devices: readonly CastDevice[]) => {
    script.devices = devices;
    const { isConnected, castState } = getSnapshot();
    change({ devices, castState: isConnected ? castState : getIdleState() });
  };
  setDevices(script.devices);

  return Object.assign(script, client, {
    /** Receivers come and go. */
    setDevices,
    /** The network or the receiver is gone in the middle of it. */
    breakSession: end,
    /** For what else a receiver may report, such as the window of a live stream. */
    report: changeMedia,
  });
}

export type ScriptedCast = ReturnType<typeof createScriptedCast>;
