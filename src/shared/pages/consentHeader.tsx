import { t } from '@/base/translations';
import { Icon } from '@/ui';
import {
  type HeaderOptions,
  headerIconStyles,
  IconBack,
  plainHeader,
  type ScreenProps,
} from '@/ui/header';

/** A consent that was opened from its pop-up brings the pop-up back when the viewer leaves it. */
export const consentHeader =
  (titleKey: string, leave: (navigation: ScreenProps['navigation']) => void): HeaderOptions =>
  ({ navigation, route }) => {
    const { setShowConsentsAgain } = (route.params ?? {}) as {
      setShowConsentsAgain?: (isShown: boolean) => void;
    };
    const leaveToPopup = () => {
      setShowConsentsAgain?.(true);
      leave(navigation);
    };
    return {
      ...plainHeader,
      headerTitle: t(titleKey),
      headerLeft: () =>
        setShowConsentsAgain ? (
          <Icon
            name="arrow_left"
            testID="back_button"
            onPress={leaveToPopup}
            style={headerIconStyles.back}
          />
        ) : (
          <IconBack />
        ),
    };
  };
