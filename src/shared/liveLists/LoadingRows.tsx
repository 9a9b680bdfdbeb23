import { StyleSheet, View } from 'react-native';
import { rowStyles } from './ListItem';

const PLACES = [1, 2, 3, 4, 5];
const BLOCK = { backgroundColor: 'rgba(255, 255, 255, 0.08)', borderRadius: 4 };

const styles = StyleSheet.create({
  logo: { ...BLOCK, width: 40, height: 28 },
  title: { ...BLOCK, width: '50%', height: 18, marginBottom: 8 },
  next: { ...BLOCK, width: '35%', height: 12 },
});

/** Keeps the place of channels on their way. */
export const LoadingRows = () =>
  PLACES.map((place) => (
    <View key={place} style={rowStyles.row}>
      <View style={rowStyles.logoColumn}>
        <View style={styles.logo} />
      </View>
      <View style={rowStyles.textColumn}>
        <View style={styles.title} />
        <View style={styles.next} />
      </View>
    </View>
  ));
