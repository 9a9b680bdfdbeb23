/*
 * Shows the player's overlay, with its header, controls, footer and panels, as gallery sections
 * that need no real stream. Each section renders a clipped frame in which the platform player runs
 * on a development engine and hands its instance to the overlay, drawn over a bright picture. The
 * overlay keeps volume, pause and the open panel in its own state, so those controls respond here,
 * while actions that lead out of the player do nothing.
 */
import { useState } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { HOUR, MINUTE } from '@/base/time/units';
import { type GallerySection, LONG_TEXT, PICTURE } from '@/kit/gallerySamples/frames';
import { type ItemModel, ProgramModel, VODModel } from '@/models/items';
import type { StreamService } from '@/models/records/television';
import type { PlayerInstance } from '@/player/core';
import { fakeEngine } from '@/player/developmentPage/fakeEngine';
import { PlatformPlayerUI } from '@/player/host/PlatformPlayerUI';
import { PlayerUIContainer } from '@/player/overlayState/PlayerUIContainer';
import type { PlayerModalType } from '@/shared/player';
import { PlayerControls } from './controls/PlayerControls';
import { PlayerFooter } from './footer/PlayerFooter';
import { PlayerHeader } from './header/PlayerHeader';
import { PlayerModal } from './panels/PlayerModal';

/**
 * For actions that would leave the overlay, such as going back or stepping to another channel: the
 * press is accepted and nothing changes.
 */
const ignore = () => {};
/**
 * Nearly white, and so a hard ground for light texts. It is inline, so the sample loads nothing
 * from the network, and plain ASCII, which btoa needs.
 */
const BRIGHT = `data:image/svg+xml;base64,${btoa(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 9"><rect width="16" height="9" fill="#fffbe8"/><circle cx="8" cy="4" r="3" fill="#ffd54a"/></svg>',
)}`;

/**
 * At a width of 844 the frame is 390 high. A narrower one keeps 390 through minHeight, and growth
 * stops at 780. Header and footer get one share of the height each, the controls five.
 */
const styles = StyleSheet.create({
  picture: {
    width: '100%',
    aspectRatio: 844 / 390,
    minHeight: 390,
    maxHeight: 780,
    overflow: 'hidden',
  },
  box: { flex: 1 },
  layer: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  hidden: { opacity: 0 },
  edge: { flex: 1 },
  middle: { flex: 5 },
});

interface SampleProps {
  item: ItemModel;
  /**
   * Also picks the source and the start position in Sample, and whether the controls are told of
   * an archive.
   */
  streamType: StreamService;
  isLoading?: boolean;
}

/**
 * While a panel is open, the layer with the controls turns transparent but stays mounted, so its
 * state and layout are there again when the panel closes. The panel is a sibling of that layer;
 * inside it, it would vanish too.
 */
function Overlay({
  item,
  streamType,
  isLoading = false,
  player,
}: SampleProps & { player: PlayerInstance }) {
  const [volume, setVolume] = useState(0.6);
  // Changed by onPlay and onPause alone; neither handler calls the player.
  const [isPaused, setPaused] = useState(false);
  // Null means that no panel is open. A value both hides the controls and tells PlayerModal what
  // to show.
  const [modalType, setModalType] = useState<PlayerModalType | null>(null);
  const part = { playerInstance: player, streamType };
  return (
    <ImageBackground source={{ uri: BRIGHT }} style={styles.box}>
      <View style={[styles.layer, modalType && styles.hidden]}>
        <PlayerHeader
          {...part}
          item={item}
          title={item.getTitle()}
          channelLogoUrl={PICTURE}
          onBack={ignore}
          onInfoPress={() => setModalType('detail')}
          // Nothing in the player opens these, and the list of channels needs the app around it.
          onTvGuidePress={() => setModalType('settings')}
          onLanguagePress={() => setModalType('language')}
          style={styles.edge}
        />
        <PlayerControls
          {...part}
          volume={volume}
          setVolume={setVolume}
          isPaused={isPaused}
          onPlay={() => setPaused(false)}
          onPause={() => setPaused(true)}
          onPreviousPress={ignore}
          hasArchive={streamType !== 'VOD'}
          showActivityIndicator={isLoading}
          isModalBinge={false}
          onSeekBackward={() => player.backward(MINUTE / 2)}
          onSeekForward={() => player.forward(MINUTE / 2)}
          showAlertForSeekingForbiden={ignore}
          style={styles.middle}
        />
        <PlayerFooter
          {...part}
          item={item}
          leftIcons={[{ key: 'recordIcon', name: 'player_record', onPress: ignore }]}
          rightIcons={[{ key: 'fullscreenIcon', name: 'fullscreen_enter', onPress: ignore }]}
          onSeekerDragStart={ignore}
          onSeekerTouchEnd={ignore}
          onSeekerDragEnd={ignore}
          onCurrentTimePress={ignore}
          onDurationPress={ignore}
          progressReplace={false}
          style={styles.edge}
        />
      </View>
      <PlayerModal
        type={modalType}
        item={item}
        liveItem={item}
        playerInstance={player}
        setModalType={setModalType}
        onClose={() => setModalType(null)}
        onNavigate={ignore}
        onItemChange={ignore}
        refreshDetailItem={async () => {}}
        playNextBingeItem={ignore}
        isBingeHidden={false}
        isLiveVOD={false}
      />
    </ImageBackground>
  );
}

/**
 * The overlay needs a player instance, so it is built in the callback that receives one. A film
 * starts three minutes in, which leaves room for several half-minute steps back.
 */
const Sample = (props: SampleProps) => (
  <View style={styles.picture}>
    <PlatformPlayerUI
      canWatch
      engine={fakeEngine}
      source={{ url: props.streamType === 'LIVE' ? '/live/' : '/film/' }}
      startPosition={props.streamType === 'LIVE' ? 0 : 3 * MINUTE}
    >
      {(player) => (
        <PlayerUIContainer>
          <Overlay {...props} player={player} />
        </PlayerUIContainer>
      )}
    </PlatformPlayerUI>
  </View>
);

/**
 * A function, because the times count from now: called at 12:00, it gives a programme from 11:30
 * to 12:30. A constant made at load would be over after half an hour. The long name shows how the
 * title is cut.
 */
const makeProgram = () =>
  new ProgramModel({
    id: 1,
    programId: 1,
    name: LONG_TEXT,
    start: Date.now() - HOUR / 2,
    end: Date.now() + HOUR / 2,
    channelId: 1,
    channelname: 'Jednotka',
  });
/**
 * It has no clock times, so one instance can serve two sections. The second argument matches the
 * locale of its only title.
 */
const FILM = new VODModel(
  { id: 1, titles: [{ locale: 'sk', value: 'Film' }], duration: 600 },
  'sk',
);

export const playerSections: GallerySection[] = [
  {
    title: 'Player: live television',
    keywords: 'overlay header controls footer seek bar',
    render: () => <Sample item={makeProgram()} streamType="LIVE" />,
  },
  {
    title: 'Player: film',
    keywords: 'overlay header controls footer seek bar',
    render: () => <Sample item={FILM} streamType="VOD" />,
  },
  {
    title: 'Player: while a film loads',
    keywords: 'overlay spinner',
    // The same film and player as above; the flag does no more than turn on the activity indicator
    // of the controls.
    render: () => <Sample item={FILM} streamType="VOD" isLoading />,
  },
];
