import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ASSET_TYPE, PURE_LIVE_DVR } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';
import { isFactorTv } from '@/kit/runtime/flags';
import { useTheme } from '@/kit/theme/ThemeContext';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerEventName, TimeRange } from '../../core/types';
import { useIsCastConnected } from '../../data/castConnection';
import type { PlayerEpgData } from '../../data/types';
import { areProgramMetadataValid } from '../../hooks/times/windows';
import { usePlayerSnapshot } from '../../hooks/usePlayerSnapshot';
import { IconName } from '../../icons/Icon';
import { modalType, PlayerUIState, usePlayerUIContext } from '../../overlayState/overlayState';
import { PLAYER_UI_TEST_IDS } from '../../overlayState/testIds';
import { Timeline } from '../../timeline/bar/Timeline';
import type { TimelineStyles } from '../../timeline/bar/timelineStyles';
import { Duration } from '../../timeline/times/Duration';
import { ElapsedTime } from '../../timeline/times/ElapsedTime';
import { RemainingTime } from '../../timeline/times/RemainingTime';
import type { BlockingReason } from '../centre/blocking';
import { PlayPauseButton, type PlayPausePress } from '../centre/PlayPauseButton';
import {
  ElapseTimeContainer,
  Footer,
  ProgressBar,
  ProgressBarContainer,
  RemainingTimeContainer,
} from '../shell/boxes';
import { FooterButtonsContainer, PlayerFooterStyles } from './footerParts';
import { LiveButton } from './LiveButton';
import { ModalTriggeringButton } from './ModalTriggeringButton';
import { useLivePlace } from './useLivePlace';

export interface PlayerFooterProps {
  playerInstance: PlayerInstance;
  asset?: Asset;
  useDurationOverRemaining?: boolean;
  shouldShowBufferedRanges?: boolean;
  shouldShowProgressTime?: boolean;
  dvrWindowOverride?: number;
  showHours?: boolean | 'auto';
  hasTracks?: boolean;
  hasMoreEpisodes?: boolean;
  epgData?: PlayerEpgData;
  hasRelated?: boolean;
  blockingReason?: BlockingReason;
  /** On air; epoch milliseconds. */
  currentProgram?: Partial<TimeRange> | null;
  customPropStyle?: { timeline?: TimelineStyles };
  /** Any button of the footer has the focus. */
  onPlayPauseButtonFocus?: () => void;
  /** Of television sets, which have no controls in the middle. */
  onPlayPausePress?: PlayPausePress;
}

const sheet = StyleSheet.create({ tvPlayButton: { position: 'absolute', left: 0, top: 0 } });

const EVENTS: PlayerEventName[] = ['loadedmetadata', 'durationchange', 'timeupdate', 'waiting'];

function readStream(player: PlayerInstance | null | undefined) {
  const { start = 0, end = 0 } = player?.seekableRange ?? {};
  const { programStart = 0, programEnd = 0 } = player?.getMetadata() ?? {};
  return {
    isLive: player?.live ?? false,
    isOnAir: player?.live || player?.growing || false,
    isLoaded: player?.isMetadataLoaded ?? false,
    hasWindow: end - start >= PURE_LIVE_DVR,
    programStart,
    programEnd,
  };
}

/** The lower band: the seek bar between its times, and the ways to all that can be opened. */
export function PlayerFooter({
  playerInstance,
  asset,
  useDurationOverRemaining = false,
  shouldShowBufferedRanges = true,
  shouldShowProgressTime = false,
  dvrWindowOverride,
  showHours = true,
  hasTracks = false,
  hasMoreEpisodes = false,
  epgData,
  hasRelated = false,
  blockingReason,
  currentProgram,
  customPropStyle,
  onPlayPauseButtonFocus,
  onPlayPausePress,
}: PlayerFooterProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { isSeeking } = (usePlayerUIContext() ?? { state: PlayerUIState }).state;
  const stream = usePlayerSnapshot(playerInstance, EVENTS, readStream);
  const isLiveEvent = asset?.type === ASSET_TYPE.LIVE_EVENT;
  const isCasting = useIsCastConnected();
  /** Nothing plays here that could be moved or changed. */
  const isStill = Boolean(blockingReason) || isCasting;
  const start = isLiveEvent ? 0 : currentProgram?.start || stream.programStart;
  const end = isLiveEvent ? 0 : currentProgram?.end || stream.programEnd;
  const programRange = { start, end };
  const { goToLive, restart } = useLivePlace(playerInstance, programRange, isStill);

  const isProgramKnown = areProgramMetadataValid(start, end);
  const hasBar = !isStill && (!isLiveEvent || stream.hasWindow);
  const hasEnd = (!stream.isLive || isProgramKnown) && !isLiveEvent;
  const times = { playerInstance, showHours, programRange };
  const EndTime = useDurationOverRemaining ? Duration : RemainingTime;
  const labelled = PlayerFooterStyles(theme);
  return (
    <Footer onFocus={onPlayPauseButtonFocus}>
      {isFactorTv && !isStill ? (
        <PlayPauseButton
          playerInstance={playerInstance}
          onPlayPausePress={onPlayPausePress}
          styles={{ container: sheet.tvPlayButton }}
        />
      ) : null}
      <ProgressBarContainer>
        {hasBar ? (
          <>
            <ElapseTimeContainer>
              <ElapsedTime {...times} />
            </ElapseTimeContainer>
            <ProgressBar>
              <Timeline
                {...times}
                styles={customPropStyle?.timeline}
                dvrWindowOverride={dvrWindowOverride}
                shouldShowBufferedRanges={shouldShowBufferedRanges}
                shouldShowProgressTime={shouldShowProgressTime}
              />
            </ProgressBar>
            {hasEnd ? (
              <RemainingTimeContainer>
                <EndTime {...times} />
              </RemainingTimeContainer>
            ) : null}
          </>
        ) : null}
      </ProgressBarContainer>
      <FooterButtonsContainer style={{ opacity: isSeeking ? 0.2 : 1 }}>
        {!isStill && hasTracks ? (
          <ModalTriggeringButton
            associatedModalType={modalType.settings}
            iconName={IconName.audio_subtitles}
            testID={PLAYER_UI_TEST_IDS.PLAYER_AUDIO_SUBTITLES_BUTTON}
            styles={labelled}
          >
            {t('player.audio-subtitles')}
          </ModalTriggeringButton>
        ) : null}
        {hasMoreEpisodes ? (
          <ModalTriggeringButton
            associatedModalType={modalType.episodes}
            iconName={IconName.all_episodes}
            testID={PLAYER_UI_TEST_IDS.PLAYER_ALL_EPISODES_BUTTON}
            styles={labelled}
          >
            {t('player.miniEpg.allEpisodes')}
          </ModalTriggeringButton>
        ) : null}
        {epgData?.channels.length ? (
          <ModalTriggeringButton
            associatedModalType={modalType.channels}
            iconName={IconName.all_channels}
            testID={PLAYER_UI_TEST_IDS.PLAYER_ALL_CHANNELS_BUTTON}
            styles={labelled}
          >
            {t('player.miniEpg.allChannels')}
          </ModalTriggeringButton>
        ) : null}
        {hasRelated ? (
          <ModalTriggeringButton
            associatedModalType={modalType.related}
            iconName={IconName.all_episodes}
            testID={PLAYER_UI_TEST_IDS.PLAYER_RELATED_BUTTON}
            styles={labelled}
          >
            {t('player.miniEpg.allRelated')}
          </ModalTriggeringButton>
        ) : null}
        {!isStill && stream.isOnAir && stream.isLoaded ? (
          <LiveButton
            playerInstance={playerInstance}
            styles={labelled}
            onRestart={restart}
            onGoToLive={goToLive}
          />
        ) : null}
      </FooterButtonsContainer>
    </Footer>
  );
}

PlayerFooter.displayName = 'PlayerFooter';
