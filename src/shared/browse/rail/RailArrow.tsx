import { StyleSheet } from 'react-native';
import { LinearGradient } from '@/platform/gradient';
import { hoverStyles, Icon, PressArea } from '@/ui';

interface RailArrowProps {
  direction: -1 | 1;
  /** That of the pictures beside it. */
  height: number;
  onPress: () => void;
}

const SHADE = ['rgba(0,0,0,0.85)', 'rgba(0,0,0,0)'] as const;
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
const WIDTH = 56;

const styles = StyleSheet.create({
  arrow: { position: 'absolute', top: 0, width: WIDTH, zIndex: 1 },
  left: { left: 0 },
  right: { right: 0 },
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

/** Lies over an edge of the rail, for the mouse only: the keyboard turns the rail by its tiles. */
export function RailArrow({ direction, height, onPress }: RailArrowProps) {
  const isLeft = direction < 0;
  return (
    <PressArea
      tabIndex={-1}
      aria-hidden
      testID={isLeft ? 'rail_previous' : 'rail_next'}
      onPress={onPress}
      style={[styles.arrow, isLeft ? styles.left : styles.right, { height }]}
      hoverStyle={hoverStyles.row}
    >
      <LinearGradient
        colors={SHADE}
        start={isLeft ? LEFT : RIGHT}
        end={isLeft ? RIGHT : LEFT}
        style={styles.shade}
      >
        <Icon name={isLeft ? 'arrow_left' : 'arrow_right'} />
      </LinearGradient>
    </PressArea>
  );
}
