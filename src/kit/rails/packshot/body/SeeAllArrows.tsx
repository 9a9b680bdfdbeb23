import { StyleSheet } from 'react-native';
import { View } from '../../../primitives/View';

const OPACITIES = [0.5, 0.75, 1];

const styles = StyleSheet.create({
  box: {
    width: '100%',
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.6,
  },
  // Two sides of a square that stands on its corner.
  chevron: {
    width: '27%',
    aspectRatio: 1,
    borderTopWidth: 2,
    borderRightWidth: 2,
    borderColor: 'white',
    transform: [{ rotate: '45deg' }],
  },
});

/** Three chevrons that point to what comes after the rail. */
export const SeeAllArrows = () => (
  <View style={styles.box}>
    {OPACITIES.map((opacity) => (
      <View key={opacity} style={[styles.chevron, { opacity }]} />
    ))}
  </View>
);
