import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { ActivityIndicator, Hr } from '@/ui';
import { FormMessage } from './FormMessage';

interface FormPageProps {
  title?: string;
  /** Told in a box under the title. */
  message?: string;
  isPositive?: boolean;
  isOutdated?: boolean;
  isBusy?: boolean;
  children?: ReactNode;
}

const COLUMN_WIDTH = Device.isTabletOrWeb ? 500 : 360;

const styles = StyleSheet.create({
  page: {
    alignSelf: 'stretch',
    paddingVertical: Theme.BU,
    paddingHorizontal: Device.isTabletOrWeb ? '20%' : Theme.primaryMargin,
  },
  column: { alignSelf: 'center', width: '100%', maxWidth: COLUMN_WIDTH, paddingTop: 20 },
  message: { marginBottom: 20 },
  text: { paddingHorizontal: 0, marginBottom: 20, fontSize: 18, lineHeight: 25 },
});

export const FormText = ({ children }: { children: string }) => (
  <Text style={[globalStyles.secondaryDescription, styles.text]}>{children}</Text>
);

/** One step of a form: its title, what there is to say, and its fields in a column. */
export const FormPage = ({
  title,
  message,
  isPositive,
  isOutdated,
  isBusy,
  children,
}: FormPageProps) => (
  <View style={styles.page}>
    {title ? (
      <>
        <Text accessibilityRole="header" style={globalStyles.title}>
          {title}
        </Text>
        <Hr />
      </>
    ) : null}
    <View style={styles.column}>
      {message ? (
        <FormMessage
          message={message}
          isPositive={isPositive}
          isOutdated={isOutdated}
          isBusy={isBusy}
          style={styles.message}
        />
      ) : null}
      {children}
    </View>
    {isBusy ? <ActivityIndicator isOverlay testID="form_spinner" /> : null}
  </View>
);
