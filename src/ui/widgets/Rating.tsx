/*
 * Draws a rating as a row of five stars, exposed as one image with a label like `3 / 5`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../icon/Icon';

const STARS = [0, 1, 2, 3, 4];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  star: { width: 17, height: 17 },
});

interface RatingProps {
  /** Number of full stars. */
  value: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Star numbers start at 0, so 3 fills stars 0, 1 and 2. There are no half stars: 2.5 also fills
 * three.
 */
export const Rating = ({ value, style }: RatingProps) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={`${value} / ${STARS.length}`}
    style={[styles.row, style]}
  >
    {STARS.map((star) => (
      <Icon key={star} name={star < value ? 'star' : 'star_off'} style={styles.star} />
    ))}
  </View>
);
