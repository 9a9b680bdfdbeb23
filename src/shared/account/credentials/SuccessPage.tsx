/*
 * Shows a success icon with a message and, if there is a way on, one button below.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/base/translations';
import { FormButtons, Icon } from '@/ui';
import { FormPage, FormText } from '../../form/FormPage';

interface SuccessPageProps {
  message: string;
  /**
   * Falls back to the general "continue" text, and has no effect without `onContinue`.
   */
  buttonTitle?: string;
  /** Without it there is no button. */
  onContinue?: () => void;
}

const styles = StyleSheet.create({
  iconHolder: { alignItems: 'center', marginBottom: 24 },
  icon: { width: 100, height: 100 },
});

/**
 * The button's handler wraps `onContinue`, so the callback receives no press event.
 */
export const SuccessPage = ({ message, buttonTitle, onContinue }: SuccessPageProps) => (
  <FormPage>
    <View style={styles.iconHolder}>
      <Icon name="success" style={styles.icon} />
    </View>
    <FormText>{message}</FormText>
    {onContinue ? (
      <FormButtons
        buttons={[{ title: buttonTitle || t('COMMON.CONTINUE'), onPress: () => onContinue() }]}
      />
    ) : null}
  </FormPage>
);
