import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TextField } from '@/ui';

const styles = StyleSheet.create({ field: { marginBottom: 14 } });

/** One line of text that is sent as it is typed: names and codes. */
export const FormField = (props: Omit<ComponentProps<typeof TextField>, 'style'>) => (
  <TextField
    autoCapitalize="none"
    autoCorrect={false}
    spellCheck={false}
    {...props}
    style={styles.field}
  />
);
