import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { Checkbox } from '@/ui';
import { readLinkMarkup } from '../opening/linkMarkup';

interface ConsentRowProps {
  isSelected: boolean;
  onPress: () => void;
  /** The text with its markup. */
  label: string;
  children: ReactNode;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Theme.BU, minHeight: 48 },
  box: {
    width: 35,
    height: 35,
    borderWidth: 2,
    borderColor: 'white',
    borderRadius: 4,
    backgroundColor: 'transparent',
  },
  selected: { backgroundColor: Theme.primaryButtonBackgroundColor },
  text: { flex: 1 },
});

/** For screen readers: links without their address, HTML without its tags. */
const toPlainText = (markup: string) =>
  readLinkMarkup(markup)
    .map(({ text }) => text)
    .join('')
    .replace(/<[^>]*>/g, '');

/** Only the box takes the press: the text may hold links. */
export const ConsentRow = ({ isSelected, onPress, label, children }: ConsentRowProps) => (
  <View style={styles.row}>
    <Checkbox
      checked={isSelected}
      onPress={onPress}
      accessibilityLabel={toPlainText(label)}
      style={[styles.box, isSelected && styles.selected]}
    />
    <View style={styles.text}>{children}</View>
  </View>
);
