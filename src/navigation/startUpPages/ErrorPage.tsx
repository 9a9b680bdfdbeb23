import { useNavigation, useRoute } from '@react-navigation/native';
import type { ModalRoutes } from '@/models/routes';
import { InfoPage } from '@/ui/infoPage';

/** The information page as a route of its own. */
export function ErrorPage() {
  const navigation = useNavigation();
  const { heading, message } = (useRoute().params ?? {}) as NonNullable<ModalRoutes['ErrorPage']>;
  return <InfoPage heading={heading} message={message} onClose={() => navigation.goBack()} />;
}
