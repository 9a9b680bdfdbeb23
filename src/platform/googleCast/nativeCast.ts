/*
 * Turns the events and answers of the cast package into one snapshot, and its session into
 * commands that can be called at any time. Listeners are attached first and the present state is
 * asked for afterwards, so those answers fill in only what no event has told yet. The handlers
 * share `session` and `isSuspended`: `begin` sets the session, `end` clears it, and `follow` ends
 * one that was suspended and is gone.
 */
import { createReplay } from './replay';
import { createSnapshots } from './snapshots';
import type { CastMediaStatus, CastState, GoogleCastClient } from './types';

type CastPackage = Pick<
  typeof import('react-native-google-cast'),
  'CastContext' | 'RemoteMediaClient'
>;
type Session = NonNullable<
  Awaited<
    ReturnType<ReturnType<CastPackage['CastContext']['getSessionManager']>['getCurrentCastSession']>
  >
>;

const NO_SESSION = { isConnected: false, castDevice: null, mediaStatus: null };

/**
 * Follows Google's client. The package's own hooks ask it anew for every component, and leave the
 * refusals unhandled that it answers with while a session ends.
 */
export function createNativeCast({
  CastContext,
  RemoteMediaClient,
}: CastPackage): GoogleCastClient {
  const { getSnapshot, getLastStatus, subscribe, change } = createSnapshots();
  const sessions = CastContext.getSessionManager();
  const receivers = CastContext.getDiscoveryManager();
  const withReplay = createReplay(() => getSnapshot().mediaStatus);
  let session: Session | null = null;
  let isSuspended = false;

  const end = () => {
    session = null;
    isSuspended = false;
    change(NO_SESSION);
  };

  const begin = async (next: Session) => {
    // A session without an id counts as new. One resumed under the known id keeps its device and
    // status and isn't asked again.
    const isNew = next.id === undefined || next.id !== session?.id;
    session = next;
    isSuspended = false;
    // Told before the questions below, whose answers may be late or refused.
    change({ isConnected: true });
    if (!isNew) return;
    // Either is refused when the session ends meanwhile, which an event of its own tells.
    const [castDevice, status, position] = await Promise.all([
      next.getCastDevice().catch(() => null),
      next.client.getMediaStatus().catch(() => null),
      next.client.getStreamPosition().catch(() => null),
    ]);
    // Drops answers that arrive once the session has ended or another has taken its place.
    if (session !== next) return;
    // A status reported during the wait is newer than the one asked for, so it wins.
    const known = getSnapshot().mediaStatus;
    const asked = status && { ...status, streamPosition: position ?? status.streamPosition };
    change({ castDevice, mediaStatus: known ?? (asked as CastMediaStatus | null) });
  };

  const follow = (castState: CastState | null) => {
    change({ castState });
    // Android tells nobody when a suspended session could not be taken up again.
    if (!isSuspended || castState === 'connected' || castState === 'connecting') return;
    // `isSuspended` is checked again in the answer, since the session may have resumed meanwhile.
    void sessions.getCurrentCastSession().then((current) => {
      if (!current && isSuspended) end();
    });
  };

  const getClient = () => {
    // The commands below are async, so their callers get this as a rejection and not as a throw.
    if (!session) throw new Error('No receiver is connected');
    return session.client;
  };

  CastContext.onCastStateChanged(follow);
  new RemoteMediaClient().onMediaStatusUpdated((mediaStatus) => {
    // A report after the end would bring back the status that `end` has cleared.
    if (session) change({ mediaStatus: mediaStatus as CastMediaStatus | null });
  });
  receivers.onDevicesUpdated((devices) => change({ devices }));
  sessions.onSessionStarted((next) => void begin(next));
  sessions.onSessionResumed((next) => void begin(next));
  sessions.onSessionSuspended(() => {
    isSuspended = true;
  });
  sessions.onSessionEnded(end);
  void CastContext.getCastState().then((castState) => {
    // An event may have come before this answer, and it is the newer of the two.
    if (!getSnapshot().castState) change({ castState });
  });
  void receivers.getDevices().then((devices) => {
    if (getSnapshot().devices.length === 0) change({ devices });
  });
  void sessions.getCurrentCastSession().then((current) => {
    // Skipped when an event has begun a session already.
    if (current && !session) void begin(current);
  });

  return {
    getSnapshot,
    getLastStatus,
    subscribe,
    getSessionManager: () => ({
      startSession: (deviceId) => sessions.startSession(deviceId),
      // Otherwise the receiver would play on beside this device.
      endCurrentSession: () => sessions.endCurrentSession(true),
    }),
    getRemoteMediaClient: () =>
      withReplay({
        // The session is looked up at each command, so a client that is kept goes on with the next
        // session.
        loadMedia: async (request) => getClient().loadMedia(request as never),
        play: async () => getClient().play(),
        pause: async () => getClient().pause(),
        seek: async (target) => getClient().seek(target),
        setStreamVolume: async (volume) => getClient().setStreamVolume(volume),
      }),
  };
}
