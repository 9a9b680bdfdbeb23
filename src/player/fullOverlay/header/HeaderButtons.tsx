import { type ComponentRef, type Ref, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TouchableOpacity, View, type ViewStyle } from 'react-native';
import { isFactorTv } from '@/kit/runtime/flags';
import { AirPlayTouch } from '@/platform/airPlay';
import { CASTING_TYPE } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import { IconName } from '../../icons/Icon';
import { TouchableIcon } from '../../icons/TouchableIcon';
import {
  modalType,
  PlayerUIState,
  SettingName,
  toggleModal,
  usePlayerUIContext,
} from '../../overlayState/overlayState';
import { PLAYER_UI_TEST_IDS } from '../../overlayState/testIds';
import { rememberOpener } from '../modalHost/openerFocus';
import { getAirplayButtonStyles, getTopRightButtonStyle } from './buttonStyles';

const PRESSED_OPACITY = 0.2;
const FOCUS_COLOR = '#686768';

const styles = StyleSheet.create({
  backIcon: { alignSelf: 'center' },
  backOnTv: { borderRadius: 20, padding: 5 },
});

const useIsModalOpen = () => (usePlayerUIContext()?.state ?? PlayerUIState).isAnyModalOpen;

export type BackButtonRef = Ref<ComponentRef<typeof TouchableOpacity>>;

export function BackButton({ onBack, ref }: { onBack: () => void; ref?: BackButtonRef }) {
  const { t } = useTranslation();
  const [isFocused, setFocused] = useState(false);
  const isModalOpen = useIsModalOpen();
  const place: ViewStyle = { display: isModalOpen ? 'none' : 'flex' };
  return (
    <TouchableIcon
      ref={ref}
      iconName={IconName.back}
      testID={PLAYER_UI_TEST_IDS.BACK_BUTTON}
      accessibilityLabel={t('common.back')}
      backgroundColor={isFocused && isFactorTv ? FOCUS_COLOR : 'transparent'}
      styles={{
        container: isFactorTv ? [styles.backOnTv, place] : undefined,
        icon: styles.backIcon,
      }}
      onPress={onBack}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
    />
  );
}

export function AirplayButton({ playerInstance }: { playerInstance?: PlayerInstance | null }) {
  const isModalOpen = useIsModalOpen();
  return (
    <View>
      <TouchableIcon
        iconName={IconName.airplay}
        testID="testid-player-button-airplay"
        accessibilityLabel="AirPlay"
        activeOpacity={PRESSED_OPACITY}
        styles={getAirplayButtonStyles(isModalOpen)}
        onPress={() => playerInstance?.castToDevice(CASTING_TYPE.AIRPLAY)}
      />
      {isModalOpen ? null : <AirPlayTouch />}
    </View>
  );
}

export function QualityButton() {
  const { t } = useTranslation();
  const dispatch = usePlayerUIContext()?.dispatch;
  return (
    <TouchableIcon
      iconName={IconName.quality}
      testID="testid-player-button-quality"
      accessibilityLabel={t('player.videoQuality')}
      activeOpacity={PRESSED_OPACITY}
      styles={getTopRightButtonStyle(useIsModalOpen(), true)}
      onPress={() => {
        rememberOpener();
        dispatch?.(toggleModal(modalType.settings, SettingName.Quality));
      }}
    />
  );
}

BackButton.displayName = 'BackButton';
AirplayButton.displayName = 'AirplayButton';
QualityButton.displayName = 'QualityButton';
