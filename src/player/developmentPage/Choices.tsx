/*
 * Draws a titled row of buttons, of which one may be marked as chosen. It keeps no state: a press
 * is reported through onChoose, and the mark moves only when the parent passes another name.
 */
import { StyleSheet } from 'react-native';
import { Interactable } from '@/kit/primitives/Interactable';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  title: { color: '#8b93a1', fontSize: 13, width: 72 },
  choice: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: '#262a33',
  },
  chosen: { backgroundColor: '#e20074' },
  text: { color: 'white', fontSize: 14 },
});

/**
 * The names serve as the keys of the buttons too, so they should differ within a row. The index is
 * passed along so that a parent can find the item behind a name in its own list; without a chosen
 * name no button is marked.
 */
interface ChoicesProps {
  title: string;
  names: string[];
  chosen?: string;
  onChoose: (name: string, index: number) => void;
}

export function Choices({ title, names, chosen, onChoose }: ChoicesProps) {
  return (
    <View style={styles.row} accessibilityRole="toolbar" accessibilityLabel={title}>
      <Text style={styles.title}>{title}</Text>
      {names.map((name, index) => (
        <Interactable
          key={name}
          accessibilityRole="button"
          aria-selected={name === chosen}
          style={[styles.choice, name === chosen && styles.chosen]}
          onPress={() => onChoose(name, index)}
        >
          <Text style={styles.text}>{name}</Text>
        </Interactable>
      ))}
    </View>
  );
}
