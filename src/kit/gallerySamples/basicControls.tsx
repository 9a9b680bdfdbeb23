/*
 * Supplies gallery sections for a choice button, a password field and a list in two lines. Each
 * section's render function builds its sample when called; the season choice lives in a component
 * because it needs state, the other samples keep none of their own.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DoubleRow } from '../controls/doubleRow/DoubleRow';
import { Input } from '../controls/Input';
import { KitButton } from '../controls/KitButton';
import { Image, Text, View } from '../primitives';
import { Column, type GallerySection, PICTURE, Row } from './frames';

/**
 * The sizes fit together: two tiles above each other take 2 × (68 + 8) = 152 with their margins,
 * the same as the highlight's 144 + 8.
 */
const styles = StyleSheet.create({
  button: { width: 200 },
  wide: { width: 320 },
  field: { backgroundColor: '#333333' },
  light: { color: '#EBEBEB', lineHeight: 47, textAlign: 'center' },
  tile: { width: 120, height: 68, margin: 4, borderRadius: 8 },
  high: { width: 180, height: 144, margin: 4, borderRadius: 8 },
});

/**
 * Built once, so both lists share one array; the keys run from "tile 0" to "tile 11" and must stay
 * distinct.
 */
const TILES = Array.from({ length: 12 }, (_, index) => ({ key: `tile ${index}` }));

function Seasons() {
  const [chosen, setChosen] = useState(1);
  return (
    <Row>
      {[1, 2].map((season) => (
        <View key={season} style={styles.button}>
          <KitButton
            title={`Season ${season}`}
            color="#EBEBEB"
            isActive={season === chosen}
            onPress={() => setChosen(season)}
          />
        </View>
      ))}
    </Row>
  );
}

const renderTile = () => <Image source={PICTURE} style={styles.tile} />;

export const basicControls: GallerySection[] = [
  { title: 'Kit choice button', keywords: 'season active', render: () => <Seasons /> },
  {
    title: 'Kit text field',
    keywords: 'input password visibility',
    // The switch names what a press would do, not the present state: "Show" while the password is
    // hidden.
    render: () => (
      <View style={styles.wide}>
        <Input
          additionalContainerStyle={styles.field}
          aria-label="Password"
          defaultValue="secret"
          secureTextEntry
          renderVisibilitySwitch={(isHidden) => (
            <Text style={styles.light}>{isHidden ? 'Show' : 'Hide'}</Text>
          )}
        />
      </View>
    ),
  },
  {
    title: 'Kit list in two lines',
    keywords: 'double row genres highlight',
    // Data and tiles are the same in both lists, so the highlight is the one difference to
    // compare.
    render: () => (
      <Column>
        <DoubleRow data={TILES} renderItem={renderTile} />
        <DoubleRow
          data={TILES}
          renderItem={renderTile}
          renderHighlight={() => <Image source={PICTURE} style={styles.high} />}
        />
      </Column>
    ),
  },
];
