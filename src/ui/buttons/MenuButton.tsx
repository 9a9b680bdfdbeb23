/*
 * Draws a menu row of fixed height with an icon and one line of title. `isActive` settles three
 * things together: the light ground, the selected state told to assistive technology, and the
 * hover style, which an active row goes without.
 */
import { StyleSheet, Text } from 'react-native';
import { Theme } from '@/base/theme';
import { Icon } from '../icon/Icon';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';

interface MenuButtonProps {
  title: string;
  icon: string;
  onPress: () => void;
  /**
   * Counts as true when left out, so a row must be given false to lose the light ground and react
   * to hovering.
   */
  isActive?: boolean;
  testID?: string;
}

const styles = StyleSheet.create({
  row: { height: 55, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  active: { backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  icon: { width: 29, height: 29, marginLeft: 13, marginRight: 19 },
  title: {
    flexShrink: 1,
    paddingRight: 13,
    fontFamily: Theme.regularFont,
    color: Theme.primaryTextColor,
    fontSize: 22,
  },
});

/** A row of the drawer menu. */
export function MenuButton({ title, icon, onPress, isActive = true, testID }: MenuButtonProps) {
  return (
    <PressArea
      onPress={() => onPress()}
      testID={testID}
      aria-selected={isActive}
      style={[styles.row, isActive && styles.active]}
      hoverStyle={isActive ? undefined : hoverStyles.row}
    >
      <Icon name={icon} style={styles.icon} />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </PressArea>
  );
}
