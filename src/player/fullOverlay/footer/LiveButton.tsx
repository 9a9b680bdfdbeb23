import { useTranslation } from 'react-i18next';
import type { PlayerInstance } from '../../core/playerInstance';
import { useAutoUpdate } from '../../hooks/useAutoUpdate';
import { IconName } from '../../icons/Icon';
import { PLAYER_UI_TEST_IDS } from '../../overlayState/testIds';
import { FooterButton, type FooterButtonStyles } from './FooterButton';

interface LiveButtonProps {
  playerInstance: PlayerInstance;
  styles?: FooterButtonStyles;
  onRestart: () => void;
  onGoToLive: () => void;
}

/** At the live edge the way to the beginning, elsewhere the way to the edge. */
export function LiveButton({ playerInstance, styles, onRestart, onGoToLive }: LiveButtonProps) {
  // The edge moves away from a paused player without an event.
  'use no memo';
  const { t } = useTranslation();
  useAutoUpdate();
  return playerInstance.live && playerInstance.isOnLiveEdge() ? (
    <FooterButton
      iconName={IconName.restart}
      testID={PLAYER_UI_TEST_IDS.PLAYER_RESTART_BUTTON}
      styles={styles}
      onPress={onRestart}
    >
      {t('player.restart')}
    </FooterButton>
  ) : (
    <FooterButton
      iconName={IconName.gotolive}
      testID={PLAYER_UI_TEST_IDS.PLAYER_GOTOLIVE_BUTTON}
      styles={styles}
      onPress={onGoToLive}
    >
      {t('player.goToLive')}
    </FooterButton>
  );
}
