/*
 * Puts the guide on its background and turns a selected programme into a push of the Details page,
 * with TvGuide named as its parent.
 */
import { useNavigation } from '@react-navigation/native';
import { pushPage } from '@/state/manager';
import { Background } from '@/ui';
import { EpgContainer } from './EpgContainer';

/** The television guide. */
export function Epg() {
  const navigation = useNavigation();
  return (
    <Background>
      <EpgContainer
        onSelectProgram={(item) =>
          navigation.dispatch(pushPage('Details', { item, parent: 'TvGuide' }))
        }
      />
    </Background>
  );
}
