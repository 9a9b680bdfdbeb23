import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { fontStyles } from '@/base/theme';
import { backKey } from '@/platform/backKey';
import { useStore } from '@/state/store';
import { Background, Button, useConfirmationModal } from '@/ui';
import { DevelopmentApp } from './DevelopmentApp';

const styles = StyleSheet.create({ page: { padding: 24, gap: 16, alignItems: 'center' } });

const LOCKED = { title: 'Late film' };

function Openers() {
  const { setErrorModal, setProtectedContent } = useConfirmationModal();
  const isUnlocked = useStore((store) => store.parentalLockConfig.unlocked);
  const [events, setEvents] = useState<string[]>([]);
  const add = (event: string) => setEvents((before) => [...before, event]);
  const onBack = useEffectEvent(() => add('back'));
  useEffect(() => backKey.setDefault(() => onBack()), []);

  return (
    <Background>
      <ScrollView contentContainerStyle={styles.page}>
        <Button
          title="Failure"
          onPress={() =>
            void setErrorModal({ localizedMessage: 'This did not work.' }, () => add('read'))
          }
        />
        <Button
          title="Lost session"
          onPress={() => void setErrorModal({ errorCode: 'Forbidden' }, () => add('read'))}
        />
        <Button
          title="Locked programme"
          onPress={() => setProtectedContent(LOCKED, ({ title }) => add(`opens ${title}`))}
        />
        <Text testID="lock" style={fontStyles.subtitle}>
          {isUnlocked ? 'unlocked' : 'locked'}
        </Text>
        <Text testID="events" style={fontStyles.subtitle}>
          {events.join(', ')}
        </Text>
      </ScrollView>
    </Background>
  );
}

/** For those who build the app: the dialogs of the app modal, with the back end behind them. */
export default () => (
  <DevelopmentApp>
    <Openers />
  </DevelopmentApp>
);
