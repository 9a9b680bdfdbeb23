import { I18nManager, StyleSheet, type ViewStyle } from 'react-native';
import { View, type ViewProps } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { Ratio } from '@/kit/theme/ratio';
import { TOUCHABLE_ICON_PADDING } from '../../icons/TouchableIcon';
import { getSizeForDevice } from '../../overlayState/sizes';
import { TV_BAR_LEFT, TV_BAR_WIDTH } from '../tvSizes';
import { useIsNarrow } from './useIsNarrow';

// The boxes in which the controls lie. Between them a touch reaches the picture.

/** Holds the play button and the seek bar, above the other buttons of the footer. */
const TV_BAR_ROOM = 150;
/** Of the times beside the seek bar, which are empty until the stream is there. */
const TIMES_HEIGHT = 20;
/** Room beside the controls. */
const SIDE = 48;
const NARROW_SIDE = 16;

export const useSideRoom = (): number => (useIsNarrow() ? NARROW_SIDE : SIDE);

const row: ViewStyle = {
  flexDirection: I18nManager.isRTL ? 'row-reverse' : 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
};

const styles = StyleSheet.create({
  container: {
    position: 'relative',
    flex: 1,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 0,
  },
  header: {
    flex: 1,
    // Low windows would cut the title off.
    minHeight: 64,
    width: '100%',
    marginTop: 12,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  center: { flex: 8, width: '100%', alignItems: 'center', justifyContent: 'center' },
  footer: {
    width: isFactorTv ? Ratio(TV_BAR_WIDTH) + 2 * TV_BAR_LEFT : '100%',
    flexDirection: 'column',
    marginHorizontal: 'auto',
    paddingTop: getSizeForDevice(0, TV_BAR_ROOM),
  },
  bar: isFactorTv
    ? {
        ...row,
        position: 'absolute',
        left: getSizeForDevice(TV_BAR_LEFT),
        top: getSizeForDevice(70),
        width: Ratio(TV_BAR_WIDTH),
      }
    : { ...row, flex: 1, minHeight: TIMES_HEIGHT },
  elapsed: { flexGrow: 0, alignItems: 'flex-start' },
  progress: { flex: 1, flexGrow: 1, marginHorizontal: 20 },
  remaining: { flexGrow: 0, flexDirection: 'column', alignItems: 'center' },
  countdown: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    flexGrow: 0,
    flexShrink: 1,
    flexBasis: 'auto',
  },
});

type BoxProps = ViewProps & { own: ViewStyle };

const Box = ({ own, style, ...rest }: BoxProps) => (
  <View pointerEvents="box-none" {...rest} style={[own, style]} />
);

export const Container = (props: ViewProps) => <Box own={styles.container} {...props} />;
export function Header(props: ViewProps) {
  // The icon of the way back stands over the beginning of the seek bar.
  const paddingHorizontal = useSideRoom() - TOUCHABLE_ICON_PADDING;
  return <Box own={{ ...styles.header, paddingHorizontal }} {...props} />;
}
export const Center = (props: ViewProps) => <Box own={styles.center} {...props} />;
export const Footer = (props: ViewProps) => <Box own={styles.footer} {...props} />;
export function ProgressBarContainer(props: ViewProps) {
  const paddingHorizontal = useSideRoom();
  return <Box own={isFactorTv ? styles.bar : { ...styles.bar, paddingHorizontal }} {...props} />;
}
export const ElapseTimeContainer = (props: ViewProps) => <Box own={styles.elapsed} {...props} />;
export const ProgressBar = (props: ViewProps) => <Box own={styles.progress} {...props} />;
export const RemainingTimeContainer = (props: ViewProps) => (
  <Box own={styles.remaining} {...props} />
);
/** Holds the countdown to an advertisement and the way past it. */
export const AdCountdownContainer = (props: ViewProps) => <Box own={styles.countdown} {...props} />;

Container.displayName = 'Container';
Header.displayName = 'Header';
Center.displayName = 'Center';
Footer.displayName = 'Footer';
ProgressBarContainer.displayName = 'ProgressBarContainer';
ElapseTimeContainer.displayName = 'ElapseTimeContainer';
ProgressBar.displayName = 'ProgressBar';
RemainingTimeContainer.displayName = 'RemainingTimeContainer';
AdCountdownContainer.displayName = 'AdCountdownContainer';
