/*
 * Fills the screen with one button for each entry of DEMO_ITEMS and plays what that entry finds. A
 * press looks the item up, hands the request to the player with the resume switch, and then
 * shrinks the player if the other switch is on. An empty result or a failure ends as text below
 * the buttons.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { fontStyles, Theme } from '@/base/theme';
import type { Api } from '@/data/api';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { useOpenPlayer } from '@/shared/player';
import { useStoreApi } from '@/state/store';
import { Button, LabeledSwitch, ModalHeader } from '@/ui';
import { setMiniPlayer } from '../mini/displayMode';
import { DEMO_ITEMS } from './demoItems';

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: Theme.primaryBackgroundColor },
  content: { padding: Theme.primaryMargin, gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { height: 44, alignItems: 'center', alignSelf: 'auto', minWidth: 0 },
  text: { fontSize: 16 },
});

/**
 * Built once, so every button gets the same object on each render.
 */
const buttonStyle = { button: styles.button, text: styles.text };

/**
 * A name that is not in the table gives undefined instead of throwing, and open then reports that
 * there is none.
 */
const findItem = (name: string, api: Api) => DEMO_ITEMS[name]?.(api);

/** Starts one item of each kind in the signed-in app, for those who build the player. */
export default function PlayPanel() {
  const store = useStoreApi();
  const openPlayer = useOpenPlayer();
  const [isOpen, setOpen] = useState(true);
  const [offersResume, setOffersResume] = useState(false);
  const [isSmall, setSmall] = useState(false);
  const [message, setMessage] = useState('');
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!isOpen) return null;

  // Reads both switches from the render that made it. Each render of the open panel puts a fresh
  // one on globalThis, so calls from there follow the switches as well.
  const open = async (name: string) => {
    // Clears the text of the previous attempt before the new one starts.
    setMessage('');
    try {
      const request = await findItem(name, store.getState().appManager.getApi());
      if (request) {
        await openPlayer(request, { offersResume });
        // Runs after openPlayer has settled; if that throws, the display mode is left as it was.
        if (isSmall) setMiniPlayer(true);
      } else setMessage(`${name}: there is none`);
    } catch (error) {
      // Catches failures of the lookup as well as those of openPlayer.
      setMessage(getErrorMessage(error));
    }
  };
  // For measurements.
  Object.assign(globalThis, { developmentOpen: open });
  return (
    <View style={styles.page} testID="play_panel">
      <ScrollView contentContainerStyle={styles.content}>
        <ModalHeader onPress={() => setOpen(false)} />
        <LabeledSwitch
          label="Offer to go on"
          value={offersResume}
          onValueChange={setOffersResume}
        />
        <LabeledSwitch label="In the small player" value={isSmall} onValueChange={setSmall} />
        <View style={styles.row}>
          {Object.keys(DEMO_ITEMS).map((name) => (
            <Button
              key={name}
              isSecondary
              title={name}
              onPress={() => open(name)}
              style={buttonStyle}
            />
          ))}
        </View>
        <Text style={fontStyles.subtitle}>{message}</Text>
      </ScrollView>
    </View>
  );
}
