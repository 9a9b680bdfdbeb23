import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { View } from '@/kit/primitives/View';
import { readTheme } from '@/kit/theme/readTheme';
import { useTheme } from '@/kit/theme/ThemeContext';
import { fade } from '@/platform/motion';
import type { PlayerInstance } from '../../core/playerInstance';
import { useIsCastConnected } from '../../data/castConnection';
import type { PlayerEpgData } from '../../data/types';
import { PlayerUIState, usePlayerUIContext } from '../../overlayState/overlayState';
import { getSizeForDevice } from '../../overlayState/sizes';
import { SeekRelativeButton, Sign } from '../../timeline/heldSeek/SeekRelativeButton';
import { ReceiverMessage, ReceiverPlayButton } from '../casting/ReceiverControls';
import { Center } from '../shell/boxes';
import { useIsNarrow } from '../shell/useIsNarrow';
import { useIsWaiting } from '../shell/useIsWaiting';
import { BlockingMessage, type BlockingReason, UnlockButton } from './blocking';
import { PlayPauseButton, type PlayPausePress } from './PlayPauseButton';
import { PrevNextChannelButton, Type } from './PrevNextChannelButton';

interface PlayerControlsProps {
  playerInstance: PlayerInstance;
  epgData?: PlayerEpgData;
  /** The stream is not there yet. */
  isPreparing?: boolean;
  blockingReason?: BlockingReason;
  blockingMessage?: string;
  onUnlockAction?: () => void;
  onPlayPausePress?: PlayPausePress;
}

const FADE = { duration: 200 };
const LOW = 600;
const GAP = getSizeForDevice(98);

/** The spinner stands in the icon's place; the button still answers. */
const BEHIND_SPINNER = { icon: { opacity: 0 } };

const sheet = StyleSheet.create({
  fill: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  side: { width: 100, height: 100 },
  /** On a phone that lies there is no room so near the buttons. */
  lowMessage: { bottom: '10%' },
  message: {
    position: 'absolute',
    left: 0,
    width: '100%',
    paddingHorizontal: 32,
    bottom: '35%',
  },
});

const ButtonsContainer = ({ children }: { children: ReactNode }) => (
  <View pointerEvents="box-none" style={sheet.row}>
    {children}
  </View>
);

function BlockingMessageContainer({ children }: { children: ReactNode }) {
  const isLow = useWindowDimensions().height < LOW;
  return (
    <View pointerEvents="none" style={[sheet.message, isLow && sheet.lowMessage]}>
      {children}
    </View>
  );
}

/** The row in the middle: play and pause between steps in time or from channel to channel. */
export function PlayerControls({
  playerInstance,
  epgData,
  isPreparing = false,
  blockingReason,
  blockingMessage,
  onUnlockAction,
  onPlayPausePress,
}: PlayerControlsProps) {
  const { color } = readTheme(useTheme().theme);
  const { isDragSeeking } = (usePlayerUIContext() ?? { state: PlayerUIState }).state;
  const [opacity] = useState(() => new Animated.Value(1));
  // A phone held upright has no room between the buttons.
  const gap = useIsNarrow() ? 0 : GAP;
  const isWaiting = useIsWaiting(playerInstance) || isPreparing;
  const isCasting = useIsCastConnected();
  const hasChannels = (epgData?.channels.length ?? 0) > 1;
  const canSeek = !hasChannels && !blockingReason && !isCasting;

  useEffect(() => {
    const change = fade(opacity, isDragSeeking ? 0 : 1, FADE);
    change.start();
    return () => change.stop();
  }, [opacity, isDragSeeking]);

  const left: ViewStyle[] = [sheet.side, { marginRight: gap }];
  const right: ViewStyle[] = [sheet.side, { marginLeft: gap }];
  const seeking = { playerInstance };

  const renderMiddle = () => {
    if (blockingReason) {
      return (
        <UnlockButton
          blockingReason={blockingReason}
          iconColor={color.contrast1}
          onUnlockAction={onUnlockAction}
        />
      );
    }
    if (isCasting) return <ReceiverPlayButton color={color.contrast1} />;
    return (
      <PlayPauseButton
        testID="play-pause-test"
        playerInstance={playerInstance}
        color={color.contrast1}
        styles={isWaiting ? BEHIND_SPINNER : undefined}
        onPlayPausePress={onPlayPausePress}
      />
    );
  };
  return (
    <Center>
      <Animated.View
        pointerEvents={isDragSeeking ? 'none' : 'box-none'}
        style={[sheet.fill, { opacity }]}
      >
        <ButtonsContainer>
          {canSeek ? (
            <SeekRelativeButton {...seeking} sign={Sign.Negative} styles={{ button: left }} />
          ) : null}
          {hasChannels ? (
            <PrevNextChannelButton
              epgData={epgData}
              type={Type.Previous}
              styles={{ button: left }}
            />
          ) : null}
          {renderMiddle()}
          {canSeek ? (
            <SeekRelativeButton {...seeking} sign={Sign.Positive} styles={{ button: right }} />
          ) : null}
          {hasChannels ? (
            <PrevNextChannelButton epgData={epgData} type={Type.Next} styles={{ button: right }} />
          ) : null}
        </ButtonsContainer>
        {blockingReason || isCasting ? (
          <BlockingMessageContainer>
            {blockingReason ? (
              <BlockingMessage blockingReason={blockingReason} blockingMessage={blockingMessage} />
            ) : (
              <ReceiverMessage />
            )}
          </BlockingMessageContainer>
        ) : null}
      </Animated.View>
    </Center>
  );
}

ButtonsContainer.displayName = 'ButtonsContainer';
BlockingMessageContainer.displayName = 'BlockingMessageContainer';
PlayerControls.displayName = 'PlayerControls';
