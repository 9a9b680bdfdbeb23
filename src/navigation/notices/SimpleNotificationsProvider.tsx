import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SimpleNotificationItem } from '@/models/records/notices';
import { appManager } from '@/state/manager';
import { ActivityIndicator, useConfirmationModal } from '@/ui';
import { SimpleNotification } from './SimpleNotification';

const styles = StyleSheet.create({ wait: { flex: 1, justifyContent: 'center' } });

async function fetchNotices(): Promise<readonly SimpleNotificationItem[]> {
  try {
    const { items } = await appManager.notices.take();
    return items ?? [];
  } catch (error) {
    // They must not keep the viewer from the app.
    console.warn('The notices could not be had', error);
    return [];
  }
}

/** Holds the app back until it is known whether the operator has something to say first. */
export function SimpleNotificationsProvider({ children }: { children?: ReactNode }) {
  const { setModalContent } = useConfirmationModal();
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    void fetchNotices().then(([notice]) => {
      if (!isCurrent) return;
      setIsReady(true);
      // Without a picture there would be nothing to see, and no button to leave by.
      if (!notice?.smallScreen) return;
      setModalContent(
        <SimpleNotification
          notifiactionResponse={notice.smallScreen}
          notificationID={notice.id}
          setModalContent={setModalContent}
        />,
      );
    });
    return () => {
      isCurrent = false;
    };
  }, [setModalContent]);

  if (isReady) return children;
  return (
    <View style={styles.wait}>
      <ActivityIndicator />
    </View>
  );
}
