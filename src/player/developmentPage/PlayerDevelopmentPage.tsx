/*
 * Lets a developer pick an engine, a stream and how much of the page to show, and plays the choice
 * under a timeline and a trouble message. Choosing a stream runs its opener, and the result in
 * state feeds the source, start position and programme range of the player element. That element
 * hands its player back through `attach`, and the engine controls and the event log appear once
 * there is one.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { ADS_MANAGERS } from '../ads/adsManagers';
import { NativePlayer } from '../core/nativePlayer';
import type { PlayerInstance } from '../core/playerInstance';
import { PlatformPlayerUI } from '../host/PlatformPlayerUI';
import { PlayerUIContainer } from '../overlayState/PlayerUIContainer';
import { Timeline } from '../timeline/bar/Timeline';
import { Choices } from './Choices';
import { DEMO_STREAMS, type DemoStream } from './demoStreams';
import { EngineControls } from './EngineControls';
import { EventLog } from './EventLog';
import { fakeEngine } from './fakeEngine';
import { Trouble } from './Trouble';

/**
 * Both engines are made once with the module, so renders do not make new ones. The key on the
 * player element makes a change of engine mount a new element instead of handing another engine to
 * the old one.
 */
const ENGINES = {
  Video: new NativePlayer('main', { adsManagers: ADS_MANAGERS }),
  'Without video': fakeEngine,
};
type EngineName = keyof typeof ENGINES;
/** Measurements leave out what only this page draws. */
const VIEWS = ['Everything', 'Player only'];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#0b0c10' },
  content: { padding: 20, gap: 16, width: '100%', maxWidth: 960, alignSelf: 'center', flexGrow: 1 },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 8, overflow: 'hidden' },
  overlay: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 40, paddingBottom: 28 },
  message: { color: '#ff9aa8', fontSize: 14 },
});

/**
 * A name that is not in the table gives null, the same as no stream. An opener that fails rejects,
 * and the caller has to catch it.
 */
const findStream = async (name: string) => (await DEMO_STREAMS[name]?.()) ?? null;

/** Plays each kind of stream with the parts of the player, for those who build it. */
export default function PlayerDevelopmentPage() {
  const [engine, setEngine] = useState<EngineName>('Video');
  const [view, setView] = useState(VIEWS[0]);
  const [name, setName] = useState<string>();
  const [stream, setStream] = useState<DemoStream | null>(null);
  const [message, setMessage] = useState('');
  const [player, setPlayer] = useState<PlayerInstance | null>(null);

  // Null is passed on as well: it takes down the controls and the log below and empties the
  // global.
  const attach = (next: PlayerInstance | null) => {
    setPlayer(next);
    // For the console and for measurements.
    Object.assign(globalThis, { developmentPlayer: next });
  };
  const open = async (next: string) => {
    // The choice is marked before the stream has come, so the press shows at once.
    setName(next);
    setMessage('');
    try {
      // Openers ask the back end and may throw. Caught here, the error becomes the alert under the
      // picture.
      setStream(await findStream(next));
    } catch (error) {
      setMessage(String(error));
    }
  };

  // A stream with a programme range puts the timeline on forced live time, with the DVR window
  // beginning at the programme's start. A film has no range, so the timeline gets false and
  // undefined.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Choices
        title="Engine"
        names={Object.keys(ENGINES)}
        chosen={engine}
        onChoose={(next) => setEngine(next as EngineName)}
      />
      <Choices title="Show" names={VIEWS} chosen={view} onChoose={setView} />
      <Choices title="Stream" names={Object.keys(DEMO_STREAMS)} chosen={name} onChoose={open} />
      <Choices
        title=""
        names={['Stop']}
        onChoose={() => {
          // Both go together: the name is the mark in the list, while the stream gives the source,
          // position and range, which fall back to null, 0 and undefined.
          setName(undefined);
          setStream(null);
        }}
      />
      <View style={styles.picture}>
        <PlatformPlayerUI
          key={engine}
          canWatch
          engine={ENGINES[engine]}
          source={stream?.source ?? null}
          startPosition={stream?.startPosition ?? 0}
          setVideoPlayerRef={attach}
        >
          {(one) => (
            <PlayerUIContainer>
              <View style={styles.overlay}>
                <Trouble player={one} />
                <Timeline
                  playerInstance={one}
                  programRange={stream?.programRange}
                  forceLiveTime={Boolean(stream?.programRange)}
                  dvrWindowOverride={stream?.programRange?.start}
                  shouldShowProgressTime
                />
              </View>
            </PlayerUIContainer>
          )}
        </PlatformPlayerUI>
      </View>
      {message ? (
        <Text style={styles.message} accessibilityRole="alert">
          {message}
        </Text>
      ) : null}
      {player && view === VIEWS[0] ? (
        <>
          <EngineControls player={player} />
          <EventLog key={engine} player={player} />
        </>
      ) : null}
    </ScrollView>
  );
}
