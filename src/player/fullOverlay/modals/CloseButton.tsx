import { StyleSheet } from 'react-native';
import { Interactable } from '@/kit/primitives/Interactable';
import { IsTablet } from '@/kit/runtime/runtimeGlobals';
import { kitText } from '@/kit/texts/kitText';
import { useInsets } from '@/platform/safeArea/useInsets';
import { IconName, StyledIcon } from '../../icons/Icon';
import { closeModal, type ModalType, usePlayerUIContext } from '../../overlayState/overlayState';
import { getSizeForDevice } from '../../overlayState/sizes';

interface CloseButtonProps {
  type: ModalType;
  onClose?: () => void;
  testID?: string;
}

const TOP = getSizeForDevice(24);

const styles = StyleSheet.create({
  frame: { position: 'absolute', zIndex: 4 },
});

/** A finger needs more than the icon has. */
const TOUCH_MARGIN = 12;

export function CloseButton({ type, onClose, testID = 'close_button' }: CloseButtonProps) {
  const context = usePlayerUIContext();
  const insets = useInsets();
  const right = getSizeForDevice(IsTablet.get() ? 48 : 60);
  const close = () => {
    context?.dispatch(closeModal(type));
    onClose?.();
  };
  return (
    <Interactable
      testID={testID}
      accessibilityLabel={kitText('common.close')}
      hitSlop={TOUCH_MARGIN}
      onPress={close}
      style={[styles.frame, { top: TOP + insets.top, right: Math.max(right, insets.right) }]}
    >
      <StyledIcon name={IconName.close} color="white" />
    </Interactable>
  );
}
