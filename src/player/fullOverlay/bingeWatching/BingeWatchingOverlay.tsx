import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { TertiaryButton } from '@/kit/controls/tertiaryButton/TertiaryButton';
import { View } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { leftToRight } from '../../overlayState/leftToRight';
import { getSizeForDevice } from '../../overlayState/sizes';
import { type BingeWatchingInputs, useBingeWatchingOverlay } from './useBingeWatchingOverlay';

const ICON_SIZE = getSizeForDevice(20, 32);
const HEIGHT = getSizeForDevice(40, 68);
const FONT = 'materialIcons';

const buttonContainerStyle: ViewStyle = {
  borderWidth: 0,
  height: HEIGHT,
  marginLeft: getSizeForDevice(16, 32),
};
const closeButtonContainerStyle: ViewStyle = {
  ...buttonContainerStyle,
  width: HEIGHT,
  paddingLeft: 0,
  paddingRight: 0,
};

const sheet = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    flexGrow: 0,
    flexShrink: 1,
    flexBasis: 'auto',
  },
  buttons: {
    flexDirection: 'row',
    ...leftToRight,
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
    height: HEIGHT,
    ...(isFactorTv ? { flex: 1 } : { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' }),
  },
});

interface BingeWatchingContainerProps {
  hidden?: boolean;
  style?: StyleProp<ViewStyle> | Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  children?: ReactNode;
}

export const BingeWatchingContainer = ({
  hidden = false,
  style,
  children,
}: BingeWatchingContainerProps) => (
  <Animated.View pointerEvents={hidden ? 'none' : 'auto'} style={[sheet.row, style]}>
    {children}
  </Animated.View>
);

const ButtonsContainer = ({ children }: { children: ReactNode }) => (
  <View pointerEvents="box-none" style={sheet.buttons}>
    {children}
  </View>
);

/** The next episode with its countdown; once closed, only the way there. */
export function BingeWatchingOverlay(inputs: BingeWatchingInputs) {
  const { t } = useTranslation();
  const { isOpen, isDismissed, remainingTime, onHide, onNext } = useBingeWatchingOverlay(inputs);
  if (!(isOpen || isDismissed) || remainingTime === 0) return null;
  const close = (event?: GestureResponderEvent) => {
    event?.preventDefault?.();
    event?.stopPropagation?.();
    onHide();
  };
  return (
    <ButtonsContainer>
      {isDismissed ? null : (
        <TertiaryButton
          icon={{ iconFont: FONT, iconName: 'close' }}
          iconSize={ICON_SIZE}
          accessibilityLabel={t('common.close')}
          additionalContainerStyles={closeButtonContainerStyle}
          onPress={close}
        />
      )}
      <TertiaryButton
        icon={{ iconFont: FONT, iconName: 'skip-next' }}
        iconSize={ICON_SIZE}
        title={
          isDismissed ? t('player.nextEpisode') : t('player.bingeWatch', { count: remainingTime })
        }
        additionalContainerStyles={buttonContainerStyle}
        onPress={onNext}
      />
    </ButtonsContainer>
  );
}

BingeWatchingContainer.displayName = 'BingeWatchingContainer';
BingeWatchingOverlay.displayName = 'BingeWatchingOverlay';
