/*
 * Shows the app's name in the middle of the screen, which the page fills through flex.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/app/theme';

export function AppEntry() {
  return (
    <View style={styles.page}>
      <Text style={styles.name}>Tavelo GO</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { color: Theme.primaryTextColor, fontFamily: Theme.boldFont, fontSize: 34 },
});
