import type { ViewStyle } from 'react-native';
import { useModal } from '@/kit/access/kitModal/KitModalProvider';
import { usePlatformRoute } from '@/kit/clients/kitNavigation';
import { ZindarsIcon } from '@/kit/primitives/Icon';
import { Interactable } from '@/kit/primitives/Interactable';
import { IsTablet } from '@/kit/runtime/runtimeGlobals';
import { createThemedStyles, type StyleFunction } from '@/kit/theme/createThemedStyles';
import { useTheme } from '@/kit/theme/ThemeContext';
import { CastState } from '@/platform/googleCast/types';
import { DefaultCastDialog } from './DefaultCastDialog';
import { GoogleCastProvider, useCastSnapshot, useGoogleCast } from './googleCast';

export const CAST_BUTTON_TEST_IDS = { CAST_BUTTON: 'castbutton' } as const;

const SIZE = 30;
const ICON_SIZE = 24;
const TOUCH_MARGIN = 8;

const getCastButtonStyles = createThemedStyles<{ castButton: ViewStyle }>(() => ({
  castButton: {
    width: SIZE,
    height: SIZE,
    marginLeft: 8,
    marginRight: IsTablet.get() ? 12 : 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));

interface CastButtonProps {
  styles?: StyleFunction<{ castButton: ViewStyle }>;
}

/**
 * Opens the dialog of the receivers, on pages whose parameter `enableCastButton` asks for it. Google's
 * own button would open Google's own dialog besides.
 */
export function CastButton({ styles = getCastButtonStyles }: CastButtonProps) {
  const { theme } = useTheme();
  const client = useGoogleCast();
  const castState = useCastSnapshot((snapshot) => snapshot.castState);
  const { enableCastButton } = (usePlatformRoute()?.params ?? {}) as { enableCastButton?: boolean };
  const { modalChildren, setModalChildren, closeModal } = useModal();

  if (!castState || castState === CastState.NO_DEVICES_AVAILABLE || !enableCastButton) return null;

  const toggle = () => {
    if (modalChildren) return closeModal();
    // The modal stands above the page, and so outside of what the page provides.
    setModalChildren(
      <GoogleCastProvider client={client}>
        <DefaultCastDialog />
      </GoogleCastProvider>,
    );
  };
  return (
    <Interactable
      testID={CAST_BUTTON_TEST_IDS.CAST_BUTTON}
      accessibilityLabel="Google Cast"
      hitSlop={TOUCH_MARGIN}
      onPress={toggle}
      style={styles(theme).castButton}
    >
      <ZindarsIcon
        font="materialIcons"
        name={castState === CastState.CONNECTED ? 'cast-connected' : 'cast'}
        size={ICON_SIZE}
        color="white"
      />
    </Interactable>
  );
}

export { CastButton as default, CastButton as View };
