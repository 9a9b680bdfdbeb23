import { StyleSheet, Text } from 'react-native';
import { Theme } from '@/base/theme';
import { Icon, Ring } from '@/ui';
import type { BadgeRing as BadgeRingProps } from './badgeParameters';

const LEFT_COLOR = '#34d5ec';
const USED_COLOR = '#666666';
const NOTHING_LEFT_COLOR = 'darkred';

/** Longer texts would touch the ring. */
const ROOMY_LENGTH = 3;

const styles = StyleSheet.create({
  label: { fontFamily: Theme.regularFont, fontSize: 11, color: 'white' },
  strong: { fontFamily: Theme.boldFont, fontSize: 16 },
  tightLabel: { fontSize: 9 },
  tightStrong: { fontSize: 11 },
  unlimited: { width: 25, height: 25 },
});

/** What was used grows clockwise from the top. */
export function BadgeRing({ share, label }: BadgeRingProps) {
  const isTight = label && (label.strong + (label.rest ?? '')).length > ROOMY_LENGTH;
  return (
    <Ring
      size={36}
      strokeWidth={3}
      turn={1 - share}
      color={share === 0 ? NOTHING_LEFT_COLOR : USED_COLOR}
      backgroundColor={LEFT_COLOR}
    >
      {label ? (
        <Text numberOfLines={1} style={[styles.label, isTight && styles.tightLabel]}>
          <Text style={[styles.strong, isTight && styles.tightStrong]}>{label.strong}</Text>
          {label.rest}
        </Text>
      ) : (
        <Icon name="unlimited" style={styles.unlimited} />
      )}
    </Ring>
  );
}
