import { useState } from 'react';
import { formTimeString } from '@/base/time/digits';
import { SECOND } from '@/base/time/units';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import ModalPicker from '@/kit/controls/modalPicker';
import { getSeasonPickerStyles } from '@/kit/controls/modalPicker/seasonPickerStyles';
import type { Asset } from '@/kit/guards/asset';
import type { ProgressBarPartProps } from '@/kit/rails/packshot/body/partTypes';
import { Packshot_Tarsil_ForwardRef } from '@/kit/rails/packshot/Packshot';
import { ProgressBar_Tarsil } from '@/kit/rails/progressBar/ProgressBarTarsil';
import type { RailTileProps } from '@/kit/rails/singleRow/useSingleRowItem';
import { readTheme } from '@/kit/theme/readTheme';
import { useTheme } from '@/kit/theme/ThemeContext';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerSeason } from '../../data/types';
import { closeModal, modalType, usePlayerUIContext } from '../../overlayState/overlayState';
import type { PlayerModalProps } from '../modalProps';
import { updatePlaybackContent } from '../updatePlaybackContent';
import { BarShade, getRailTileStyles, getTileSize, RailLayer, TileRail } from './railLayout';

type EpisodesModalProps = Pick<PlayerModalProps, 'seriesData'> &
  Partial<Pick<PlayerModalProps, 'playerInstance'>>;

const NO_SEASON: Partial<PlayerSeason> = {};

const PICKER_GRADIENT = [0.1, 0.4, 0.8, 0.7, 0.4, 0.1].map((alpha) => `rgba(31, 31, 31, ${alpha})`);

function readProgress(player: PlayerInstance | undefined): number | undefined {
  const end = player?.seekableRange?.end;
  return player && end ? player.currentTime / end : undefined;
}

function renderProgressBar(props: ProgressBarPartProps) {
  const half = getTileSize().packshotHeight / 2;
  return (
    <>
      <BarShade style={{ width: '95%', height: half, top: half - 2 }} />
      <ProgressBar_Tarsil {...props} color="white" />
    </>
  );
}

const getTitle = ({ episodeNumber, title }: Asset) =>
  [episodeNumber, title].filter((part) => part !== undefined && part !== null).join('. ');

/** Lets the viewer go on with another episode of the series. */
export function EpisodesModal({ seriesData, playerInstance }: EpisodesModalProps) {
  const { theme } = useTheme();
  const { dispatch } = usePlayerUIContext() ?? {};
  const navigation = useKitNavigation();
  const [chosen, setChosen] = useState<number>();
  // The picture stands still meanwhile, so the progress does as well.
  const [progress] = useState(() => readProgress(playerInstance));

  const { seasons = [], currentEpisode } = seriesData ?? {};
  const season =
    (chosen === undefined ? seasons.find(({ isCurrent }) => isCurrent) : seasons[chosen]) ??
    NO_SEASON;
  const { pickerContainer, pickerText } = getSeasonPickerStyles(theme);
  const isPlaying = ({ id }: Asset) => id === currentEpisode?.id;

  const play = (episode: Asset) => {
    if (isPlaying(episode)) return;
    dispatch?.(closeModal(modalType.episodes));
    updatePlaybackContent(navigation, episode);
  };
  const renderEpisode = (props: RailTileProps) => {
    const { item } = props;
    return (
      <Packshot_Tarsil_ForwardRef
        {...props}
        styles={getRailTileStyles}
        title={getTitle(item)}
        subtitle={formTimeString((item.duration ?? 0) * SECOND, true, false)}
        isSelected={isPlaying(item)}
        progress={isPlaying(item) ? progress : 0}
        actionIcon={isPlaying(item) ? undefined : 'play'}
        renderProgressBar={renderProgressBar}
      />
    );
  };
  return (
    <RailLayer type={modalType.episodes}>
      {seasons.length > 1 && season.name ? (
        <ModalPicker
          selectedValue={season.name}
          options={seasons.map(({ name }) => name)}
          onValueChange={(index) => setChosen(Number(index))}
          returnIndex
          isDropdown
          focusEnabled
          iconSize={20}
          color={readTheme(theme).color.textPrimary}
          additionalContainerStyles={pickerContainer}
          additionalTextStyles={pickerText}
          gradientColors={PICKER_GRADIENT}
        />
      ) : null}
      <TileRail
        key={`relatedAssetsRow ${season.name}`}
        carouselIndex={0}
        items={season.episodes}
        firstIndex={season.episodes?.findIndex(isPlaying)}
        onItemPress={play}
        renderPackshot={renderEpisode}
      />
    </RailLayer>
  );
}
