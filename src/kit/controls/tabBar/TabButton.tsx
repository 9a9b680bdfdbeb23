import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Interactable } from '../../primitives/Interactable';
import { Text } from '../../primitives/Text';
import { markChosen } from '../markChosen';

export interface TabButtonProps {
  tabName: string;
  onPress: () => void;
  isActive: boolean;
  isLast: boolean;
}

const BORDER = 2;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 20,
    paddingRight: 20,
    height: 40,
    // Neighbours share a border.
    marginRight: -BORDER,
    backgroundColor: '#999999',
    borderStyle: 'solid',
    borderWidth: BORDER,
    borderColor: '#000000',
  },
  active: { backgroundColor: '#aaaaaa', borderBottomColor: '#aaaaaa' },
  last: { marginRight: 0 },
  name: { color: '#000000' },
  focusedName: { color: '#b81d2d' },
});

export function TabButton({ tabName, onPress, isActive, isLast }: TabButtonProps) {
  const [hasFocus, setFocus] = useState(false);
  return (
    <Interactable
      {...markChosen(isActive)}
      onPress={onPress}
      onFocus={() => setFocus(true)}
      onBlur={() => setFocus(false)}
      style={[styles.button, isActive && styles.active, isLast && styles.last]}
    >
      <Text style={[styles.name, hasFocus && styles.focusedName]}>{tabName}</Text>
    </Interactable>
  );
}
