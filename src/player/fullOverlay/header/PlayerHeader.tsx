import { StyleSheet } from 'react-native';
import type { Asset } from '@/kit/guards/asset';
import type { Broadcast } from '@/kit/guards/broadcast';
import { View, type ViewProps } from '@/kit/primitives/View';
import { isFactorTv, isPlatformIos } from '@/kit/runtime/flags';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerSeriesData } from '../../data/types';
import { TOUCHABLE_ICON_PADDING } from '../../icons/TouchableIcon';
import type { BlockingReason } from '../centre/blocking';
import { Metadata } from '../metadata/Metadata';
import { Header } from '../shell/boxes';
import { useIsNarrow } from '../shell/useIsNarrow';
import { ChromecastButton } from './ChromecastButton';
import { AirplayButton, BackButton, type BackButtonRef, QualityButton } from './HeaderButtons';

interface PlayerHeaderProps {
  onBack?: () => void;
  asset?: Asset;
  seriesData?: PlayerSeriesData | null;
  playerInstance?: PlayerInstance | null;
  hasVideoTracks?: boolean;
  /** Tells more of what is on air than the channel does. */
  currentProgram?: Broadcast | null;
  blockingReason?: BlockingReason;
  shouldShowAirtime?: boolean;
  ref?: BackButtonRef;
}

const sheet = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
  },
  left: { flexDirection: 'row', alignItems: 'center', maxWidth: '75%', flexShrink: 1 },
  title: { flexShrink: 1 },
  // On a phone held upright the buttons would leave no room for a title beside them.
  twoRows: { minHeight: 112 },
  ownRow: { width: '100%', paddingRight: TOUCHABLE_ICON_PADDING },
  belowBack: { paddingLeft: TOUCHABLE_ICON_PADDING },
  // The cast button brings no room beside it.
  endOfCast: { paddingRight: TOUCHABLE_ICON_PADDING },
  buttons: { flexDirection: 'row', alignItems: 'center' },
});

export const HeaderLeft = ({ style, ...rest }: ViewProps) => (
  <View pointerEvents="box-none" {...rest} style={[sheet.left, style]} />
);
export const HeaderButtons = ({ style, ...rest }: ViewProps) => (
  <View pointerEvents="box-none" {...rest} style={[sheet.buttons, style]} />
);

/** The upper band: the way back, what is playing, and where else or how well it may be played. */
export function PlayerHeader({
  onBack,
  asset,
  seriesData,
  playerInstance,
  hasVideoTracks = false,
  currentProgram,
  blockingReason,
  shouldShowAirtime = false,
  ref,
}: PlayerHeaderProps) {
  const isNarrow = useIsNarrow();
  const title =
    asset && !isFactorTv ? (
      <View pointerEvents="none" style={isNarrow ? sheet.ownRow : sheet.title}>
        <Metadata
          asset={{ ...asset, ...currentProgram }}
          series={seriesData ?? undefined}
          blockingReason={blockingReason || undefined}
          shouldShowAirtime={shouldShowAirtime}
          styles={isNarrow ? { container: sheet.belowBack } : undefined}
        />
      </View>
    ) : null;
  return (
    <Header style={isNarrow && sheet.twoRows}>
      <View pointerEvents="box-none" style={sheet.band}>
        <HeaderLeft>
          {onBack ? <BackButton onBack={onBack} ref={ref} /> : null}
          {isNarrow ? null : title}
        </HeaderLeft>
        <HeaderButtons style={!hasVideoTracks && sheet.endOfCast}>
          {isPlatformIos ? <AirplayButton playerInstance={playerInstance} /> : null}
          {isFactorTv ? null : <ChromecastButton />}
          {hasVideoTracks ? <QualityButton /> : null}
        </HeaderButtons>
      </View>
      {isNarrow ? title : null}
    </Header>
  );
}

HeaderLeft.displayName = 'HeaderLeft';
HeaderButtons.displayName = 'HeaderButtons';
PlayerHeader.displayName = 'PlayerHeader';
