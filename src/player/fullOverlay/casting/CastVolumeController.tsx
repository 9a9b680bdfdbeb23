import type { ViewStyle } from 'react-native';
import { Slider } from '@/kit/controls/slider/Slider';
import { ZindarsIcon } from '@/kit/primitives/Icon';
import { View } from '@/kit/primitives/View';
import { overridable } from '@/kit/runtime/overridable';
import { createThemedStyles, type StyleFunction } from '@/kit/theme/createThemedStyles';
import type { ThemeIconSpec } from '@/kit/theme/kitTheme';
import { readTheme } from '@/kit/theme/readTheme';
import { useTheme } from '@/kit/theme/ThemeContext';

export const CAST_VOLUME_CONTROLLER = { VOLUME_SLIDER: 'volume_slider' } as const;

interface CastVolumeControllerSheet {
  row: ViewStyle;
  slider: ViewStyle;
}

export interface CastVolumeControllerProps {
  /** 0 to 100. */
  volume: number;
  onVolumeChange: (volume: number) => void;
  volumeIcon: ThemeIconSpec;
  styles?: StyleFunction<CastVolumeControllerSheet>;
}

const ICON_SIZE = 24;
const STEP = 5;
const FULL = 100;

export const getCastVolumeControllerStyles = createThemedStyles<CastVolumeControllerSheet>(() => ({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 25 },
  slider: { width: 255, marginLeft: 16 },
}));

function CastVolumeControllerView({
  volume,
  onVolumeChange,
  volumeIcon,
  styles = getCastVolumeControllerStyles,
}: CastVolumeControllerProps) {
  const { theme } = useTheme();
  const { color } = readTheme(theme);
  const sheet = styles(theme);
  return (
    <View style={sheet.row}>
      <ZindarsIcon
        font={volumeIcon.iconFont}
        name={volumeIcon.iconName}
        size={ICON_SIZE}
        color={color.textPrimary}
      />
      <Slider
        minimumValue={0}
        maximumValue={FULL}
        step={STEP}
        value={volume}
        onValueChange={onVolumeChange}
        minimumTrackTintColor={color.progressBarAccent}
        thumbTintColor={color.progressBarAccent}
        maximumTrackTintColor={color.progressBarBackground}
        style={sheet.slider}
        testID={CAST_VOLUME_CONTROLLER.VOLUME_SLIDER}
      />
    </View>
  );
}

export const CastVolumeController = overridable(CastVolumeControllerView, 'CastVolumeController');
export { CastVolumeController as default, CastVolumeController as View };
