/*
 * Draws the logos of the channels within the drawn range, each placed absolutely at its row's
 * height, so rows left out need no placeholders.
 */
import { StyleSheet, View } from 'react-native';
import type { EpgItem } from '@/models/items/collections';
import type { IndexRange } from '@/ui';
import { ChannelLogo } from '../ChannelLogo';
import type { EpgTimelineTheme } from '../themes';

interface ChannelColumnProps {
  data: readonly EpgItem[];
  drawn: IndexRange;
  theme: EpgTimelineTheme;
}

const styles = StyleSheet.create({
  column: { height: '100%' },
  channel: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#ffffff33',
  },
});

/**
 * The range excludes its last index. The position counts from the slice, so the range's start is
 * added back: with first 10 and a height of 60, the third logo stands at (10 + 2) * 60 = 720.
 */
export function ChannelColumn({ data, drawn, theme }: ChannelColumnProps) {
  const { height } = theme.cell.container;
  return (
    <View style={styles.column}>
      {data.slice(drawn.first, drawn.last).map(({ channel }, position) => (
        <View
          key={channel.channelId}
          style={[styles.channel, { top: (drawn.first + position) * height, height }]}
        >
          <ChannelLogo channel={channel} size={theme.sidebar.logo} />
        </View>
      ))}
    </View>
  );
}
