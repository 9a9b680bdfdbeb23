import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { translateOr } from '@/base/translations';
import { isUpdateDemanded } from '@/models/failures/failureKinds';
import type { FailureRecord } from '@/models/failures/failureRecord';
import { Button } from '@/ui';
import { InfoPage } from '@/ui/infoPage';
import { ForceUpdate } from './ForceUpdate';

const styles = StyleSheet.create({
  button: { minWidth: 225, alignSelf: Device.isTabletOrWeb ? 'center' : 'stretch' },
});

interface InitialErrorMessageProps {
  errorMessage: FailureRecord;
  onRetryPress: () => void;
  /** Given where the start fails for the viewer's login, and would go on without it. */
  onSignOutPress?: () => void;
}

/** Shown in place of the app when it could not start. */
export function InitialErrorMessage({
  errorMessage,
  onRetryPress,
  onSignOutPress,
}: InitialErrorMessageProps) {
  if (isUpdateDemanded(errorMessage)) return <ForceUpdate />;
  return (
    <InfoPage
      heading={translateOr('ERROR.UNKNOWN', 'Error')}
      message={errorMessage.localizedMessage}
    >
      <Button
        title={translateOr('COMMON.RETRY', 'Retry')}
        onPress={onRetryPress}
        style={{ button: styles.button }}
        testID="retry_button"
      />
      {onSignOutPress ? (
        <Button
          isSecondary
          title={translateOr('COMMON.LOGOUT', 'Sign out')}
          onPress={onSignOutPress}
          style={{ button: styles.button }}
          testID="sign_out_button"
        />
      ) : null}
    </InfoPage>
  );
}
