/*
 * Switches the upright guide between pages by time and pages by channel, under a bar of two tabs.
 * The chosen mode is kept twice: in state, which redraws, and in the grid memory, which a later
 * mount starts from. A return to the present goes through the memory as well, after which the
 * pages are mounted anew to read it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui';
import { type GridMemory, getPresentDayTime, useReturnToNow } from '../gridMemory';
import type { EpgGridProps } from '../types';
import { ChannelPages } from './ChannelPages';
import { TimePages } from './TimePages';

export interface UprightPagesProps {
  grid: EpgGridProps;
  memory: GridMemory;
}

const styles = StyleSheet.create({
  guide: { flex: 1 },
  modes: { flexDirection: 'row' },
  mode: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

/** The guide on a phone held upright: browsed by time or by channel. */
export function UprightGuide({ grid, memory }: UprightPagesProps) {
  const { portraitTheme, timeTabLabel, channelTabLabel, data } = grid;
  const [isByChannel, setIsByChannel] = useState(() => memory.get().isByChannel);
  const choose = (next: boolean) => {
    // Both have to change together: with state alone, the next mount would open in the old mode.
    memory.set({ isByChannel: next });
    setIsByChannel(next);
  };
  const [returns, setReturns] = useState(0);
  useReturnToNow(grid, () => {
    // The time goes into the memory before the counter rises. The counter is the key of the pages,
    // so a new value mounts them afresh, and they take their first page from the memory.
    memory.set({ dayTime: getPresentDayTime() });
    setReturns((before) => before + 1);
  });

  const { container, activeTab, text } = portraitTheme.topTabBar;
  const modes = [
    { label: timeTabLabel, isOfChannels: false },
    { label: channelTabLabel, isOfChannels: true },
  ];
  // Pages by channel wait until there are channels; pages by time can show their hours without
  // any.
  const isReady = !isByChannel || data.length > 0;
  const ModePages = isByChannel ? ChannelPages : TimePages;
  return (
    <View style={styles.guide}>
      <View role="tablist" style={[styles.modes, container]}>
        {modes.map(({ label, isOfChannels }) => (
          <PressArea
            key={label}
            role="tab"
            aria-selected={isOfChannels === isByChannel}
            onPress={() => choose(isOfChannels)}
            style={[styles.mode, isOfChannels === isByChannel && activeTab]}
          >
            <Text style={text}>{label}</Text>
          </PressArea>
        ))}
      </View>
      {isReady ? <ModePages key={returns} grid={grid} memory={memory} /> : null}
    </View>
  );
}
