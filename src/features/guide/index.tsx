import { StackActions, useNavigation } from '@react-navigation/native';
import type { AppNavigation } from '@/state/manager';
import { Background } from '@/ui';
import { EpgContainer } from './EpgContainer';

/** The television guide. */
export function Epg() {
  const navigation = useNavigation<AppNavigation>();
  return (
    <Background>
      <EpgContainer
        onSelectProgram={(item) =>
          navigation.dispatch(StackActions.push('Details', { item, parent: 'TvGuide' }))
        }
      />
    </Background>
  );
}
