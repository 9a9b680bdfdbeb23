import { useMinute } from '@/base/time/minuteClock';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import type { Asset } from '@/kit/guards/asset';
import { Image } from '@/kit/primitives/Image';
import type { ImagePartProps, ProgressBarPartProps } from '@/kit/rails/packshot/body/partTypes';
import { Packshot_Tarsil_ForwardRef } from '@/kit/rails/packshot/Packshot';
import { channelOverlayStyles } from '@/kit/rails/packshot/parts/channelOverlayStyles';
import { ProgressBar_Tarsil } from '@/kit/rails/progressBar/ProgressBarTarsil';
import type { RailTileProps } from '@/kit/rails/singleRow/useSingleRowItem';
import { isFactorTv } from '@/kit/runtime/flags';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import type { PlayerEpgData } from '../../data/types';
import { useEpgDataFilteredForNow } from '../../data/useEpgDataManager';
import { closeModal, modalType, usePlayerUIContext } from '../../overlayState/overlayState';
import { getChannelProgress } from '../channelTimes';
import type { PlayerModalProps } from '../modalProps';
import { updatePlaybackContent } from '../updatePlaybackContent';
import { BarShade, getRailTileStyles, getTileSize, RailLayer, TileRail } from './railLayout';

const NO_CHANNELS: PlayerEpgData = { channels: [] };
const ROW_STYLE = { left: isFactorTv ? '5%' : 'auto' } as const;

const getLogoStyles = createThemedStyles((_reading, theme) => {
  const sheet = channelOverlayStyles(theme);
  return {
    ...sheet,
    // So large a logo would lie under the live badge.
    bigChannelLogoWrapper: { ...sheet.bigChannelLogoWrapper, paddingBottom: '16%' },
    channelLogo: { width: '50%', height: '50%' },
  };
});

const renderImage = ({ style, ...props }: ImagePartProps) => (
  <Image {...props} style={[style, { width: '100%' }]} />
);

function renderProgressBar(props: ProgressBarPartProps) {
  const half = getTileSize().packshotHeight / 2;
  return (
    <>
      <BarShade style={{ width: '100%', height: half, top: half, borderRadius: 8 }} />
      <ProgressBar_Tarsil {...props} />
    </>
  );
}

/** Lets the viewer change to another channel by what is on air there. */
export function ChannelsModal({ epgData = NO_CHANNELS }: Pick<PlayerModalProps, 'epgData'>) {
  const { dispatch } = usePlayerUIContext() ?? {};
  const navigation = useKitNavigation();
  const minute = useMinute((now) => now);
  const programmes = useEpgDataFilteredForNow()(epgData, minute);
  const entries = new Map(epgData.channels.map((entry) => [entry.channel.id, entry]));
  const findEntry = ({ channelId }: Asset) => entries.get(channelId ?? '');

  const play = (programme: Asset) => {
    const entry = findEntry(programme);
    if (!entry || entry.isCurrentlyPlaying) return;
    dispatch?.(closeModal(modalType.channels));
    updatePlaybackContent(navigation, entry.channel);
  };
  const renderProgramme = (props: RailTileProps) => {
    const { item } = props;
    const entry = findEntry(item);
    const { start, end } = item;
    return (
      <Packshot_Tarsil_ForwardRef
        {...props}
        isChannel
        isSelected={entry?.isCurrentlyPlaying ?? false}
        channelLogo={entry?.channel.channelLogo ?? undefined}
        styles={getRailTileStyles}
        channelOverlayStyles={getLogoStyles}
        progress={start && end ? getChannelProgress({ start, end }) : 0}
        title={item.title ?? undefined}
        renderImage={renderImage}
        renderProgressBar={renderProgressBar}
      />
    );
  };
  return (
    <RailLayer type={modalType.channels} rowStyle={ROW_STYLE}>
      <TileRail
        key="AllChannelRow"
        title="All channels"
        items={programmes}
        firstIndex={programmes.findIndex((one) => findEntry(one)?.isCurrentlyPlaying)}
        onItemPress={play}
        renderPackshot={renderProgramme}
      />
    </RailLayer>
  );
}
