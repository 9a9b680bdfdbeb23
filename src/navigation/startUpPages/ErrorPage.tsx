import { useNavigation, useRoute } from '@react-navigation/native';
import { InfoPage } from '@/ui/infoPage';
import type { ModalRoutes } from '../routes';

/** The information page as a route of its own. */
export function ErrorPage() {
  const navigation = useNavigation();
  const { heading, message } = (useRoute().params ?? {}) as NonNullable<ModalRoutes['ErrorPage']>;
  return <InfoPage heading={heading} message={message} onClose={() => navigation.goBack()} />;
}
