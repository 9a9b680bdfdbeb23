import { useNavigation } from '@react-navigation/native';
import { Text } from 'react-native';
import { t } from '@/base/translations';
import { NoticeScene, noticeTextStyles } from '@/shared/notice/NoticeScene';
import { leavePage } from '@/shared/pages';

/** Tells that the viewer's account is suspended. */
export function SuspendErrorScene() {
  const navigation = useNavigation();
  const close = () => leavePage(navigation);
  const sentences = t('COMMON.SUSPENDED_ACCOUNT_DESCRIPTION').split(/(?<=\.)\s+/);
  return (
    <NoticeScene
      icon="warning_yellow"
      title={t('COMMON.SUSPENDED_ACCOUNT_TITLE')}
      close={close}
      buttons={[{ title: t('PARTNER.VOYO.OK_UNDERSTAND_BTN'), onPress: close }]}
    >
      {sentences.map((sentence) => (
        <Text key={sentence} style={noticeTextStyles.text}>
          {sentence}
        </Text>
      ))}
    </NoticeScene>
  );
}
