import { I18nManager, StyleSheet, type TextStyle } from 'react-native';
import { View, type ViewProps } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { leftToRight } from '../../overlayState/leftToRight';
import { getSizeForDevice } from '../../overlayState/sizes';
import { TV_BAR_LEFT, TV_BAR_WIDTH } from '../tvSizes';

const sheet = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    // A phone held upright has no room for all of them in one line.
    flexWrap: 'wrap',
    rowGap: 12,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 16,
    // On television sets the label of the focused button hangs below it.
    marginBottom: getSizeForDevice(32, 64),
    marginHorizontal: 0,
  },
  controls: {
    flexDirection: I18nManager.isRTL ? 'row-reverse' : 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: '60%',
    width: isFactorTv ? getSizeForDevice(TV_BAR_WIDTH + 2 * TV_BAR_LEFT) : '100%',
  },
  tvSettings: {
    position: 'absolute',
    left: 0,
    bottom: 25,
    paddingBottom: 45,
    width: '100%',
    height: '40%',
    flexDirection: 'row',
    ...leftToRight,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

export const FooterButtonsContainer = ({ style, ...rest }: ViewProps) => (
  <View pointerEvents="box-none" {...rest} style={[sheet.buttons, style]} />
);
/** For footers of television applications, as the next one. */
export const ControlsContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[sheet.controls, style]} />
);
export const TvSettingsContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[sheet.tvSettings, style]} />
);

/** The look of the footer's buttons: one font for all. */
export const PlayerFooterStyles = createThemedStyles(({ color }, theme) => ({
  text: { ...getFont(theme, 'h5'), color: color.textPrimary } as TextStyle,
  icon: {},
  button: {},
}));

FooterButtonsContainer.displayName = 'FooterButtonsContainer';
ControlsContainer.displayName = 'ControlsContainer';
TvSettingsContainer.displayName = 'TvSettingsContainer';
