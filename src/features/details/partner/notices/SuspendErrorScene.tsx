/*
 * Tells of the suspended account in one paragraph per sentence; its only button and the scene's
 * close both leave the page.
 */
import { useNavigation } from '@react-navigation/native';
import { Text } from 'react-native';
import { t } from '@/base/translations';
import { leavePage } from '@/shared/pages';
import { PartnerScene, partnerTextStyles } from '../PartnerScene';

/** Tells that the viewer's account is suspended. */
export function SuspendErrorScene() {
  const navigation = useNavigation();
  const close = () => leavePage(navigation);
  // Splits at the space after a full stop and keeps the stop: "One. Two." gives "One." and "Two."
  const sentences = t('COMMON.SUSPENDED_ACCOUNT_DESCRIPTION').split(/(?<=\.)\s+/);
  return (
    <PartnerScene
      icon="warning_yellow"
      title={t('COMMON.SUSPENDED_ACCOUNT_TITLE')}
      close={close}
      buttons={[{ title: t('PARTNER.VOYO.OK_UNDERSTAND_BTN'), onPress: close }]}
    >
      {sentences.map((sentence) => (
        <Text key={sentence} style={partnerTextStyles.text}>
          {sentence}
        </Text>
      ))}
    </PartnerScene>
  );
}
