/*
 * Shows a notice with one button that continues and one that closes. Continuing doesn't call
 * close, so onContinue itself has to replace the scene or take it away; the scene keeps no state.
 */
import { t } from '@/base/translations';
import { NoticeScene } from '@/shared/notice/NoticeScene';

interface PreConsentSceneProps {
  close: () => void;
  onContinue: () => void;
}

/** Tells that the free trial begins, before the partner's consents are asked for. */
export const PreConsentScene = ({ close, onContinue }: PreConsentSceneProps) => (
  <NoticeScene
    logo="voyo_logo"
    title={t('PARTNER.VOYO.PACKAGE1_TRIAL_INFO_TITLE_MOBILES')}
    message={t('PARTNER.VOYO.PACKAGE1_TRIAL_INFO_DESCRIPTION_MOBILES')}
    close={close}
    buttons={[
      { title: t('PARTNER.VOYO.CONTINUE_BTN_MOBILES'), onPress: onContinue },
      { title: t('PARTNER.VOYO.CLOSE_BTN'), onPress: close, isSecondary: true },
    ]}
  />
);
