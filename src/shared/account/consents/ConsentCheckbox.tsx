/*
 * Draws a bordered square that holds an icon while the approval is given and is empty otherwise.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { Icon } from '@/ui';

interface ConsentCheckboxProps {
  approval: boolean;
  borderColor?: ColorValue;
  /**
   * Not tied to the size: a smaller box keeps the radius of 6 unless the caller passes another.
   */
  borderRadius?: number;
  size?: number;
  /**
   * Chooses the icon and tints nothing: "white" gives "checkmark", anything else or no value gives
   * "confirm".
   */
  iconColor?: string;
  /** "none" lets the background through. */
  backgroundColor?: ColorValue;
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: '85%', height: '85%' },
});

/** Shows a state only; the line it stands in takes the press. */
export const ConsentCheckbox = ({
  approval,
  borderColor = 'white',
  borderRadius = 6,
  size = 24,
  iconColor,
  backgroundColor = 'none',
}: ConsentCheckboxProps) => (
  <View
    style={[
      styles.box,
      { width: size, height: size, borderColor, borderRadius },
      backgroundColor !== 'none' && { backgroundColor },
    ]}
  >
    {approval ? (
      <Icon name={iconColor === 'white' ? 'checkmark' : 'confirm'} style={styles.icon} />
    ) : null}
  </View>
);
