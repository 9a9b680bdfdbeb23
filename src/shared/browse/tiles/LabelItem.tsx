import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-end',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: Theme.primaryActiveColor,
  },
  text: { fontFamily: Theme.regularFont, fontSize: 10, lineHeight: 14, color: '#FFFFFF' },
  divider: { height: 2 },
});

/** Says what is special about a film, such as that it is new. */
export const LabelItem = ({ label }: { label: string }) => (
  <View style={styles.badge}>
    <Text style={styles.text}>{label}</Text>
  </View>
);

export const ItemDivider = () => <View style={styles.divider} />;
