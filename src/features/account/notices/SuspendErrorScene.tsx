/*
 * A plain notice in which the header and the only button do the same thing: leave the page.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '@/base/translations';
import { NoticeScene } from '@/shared/notice/NoticeScene';
import { leavePage } from '@/shared/pages';

/** Tells that the viewer's account is suspended. */
export function SuspendErrorScene() {
  const navigation = useNavigation();
  const close = () => leavePage(navigation);
  // The description is split after each full stop, which stays with its sentence: "One. Two."
  // becomes "One." and "Two.".
  return (
    <NoticeScene
      icon="warning_yellow"
      title={t('COMMON.SUSPENDED_ACCOUNT_TITLE')}
      message={t('COMMON.SUSPENDED_ACCOUNT_DESCRIPTION').split(/(?<=\.)\s+/)}
      close={close}
      buttons={[{ title: t('PARTNER.VOYO.OK_UNDERSTAND_BTN'), onPress: close }]}
    />
  );
}
