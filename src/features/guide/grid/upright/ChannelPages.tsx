/*
 * Shows the guide with one channel to a page, its logo as the tab and its whole day as the list.
 * The grid's memory joins it to the other views: it gives the first page and the place in the
 * list, and takes up each new channel and time of day.
 */
import { useState } from 'react';
import { ChannelLogo } from '../ChannelLogo';
import { findTime, getDaySpan, getDayTime } from '../geometry';
import { findRow, useMoreRows } from '../gridMemory';
import { Pages } from './Pages';
import { ProgramPage } from './ProgramPage';
import type { UprightPagesProps } from './UprightGuide';

/** A channel on each page, with its whole day. */
export function ChannelPages({ grid, memory }: UprightPagesProps) {
  const { portraitTheme: theme, data, selectedDate, onPageChange } = grid;
  const day = getDaySpan(selectedDate);
  // Stays undefined until the tab bar reports how far it reaches; useMoreRows then hears of it.
  const [lastTab, setLastTab] = useState<number>();
  useMoreRows(grid, lastTab);
  const { channelTabWidth, logo } = theme.scrollableTabBar.tab;
  return (
    <Pages
      count={data.length}
      initialIndex={Math.max(0, findRow(data, memory.get().channelId))}
      tabWidth={channelTabWidth}
      theme={theme}
      renderTab={(index) => {
        const row = data[index];
        return row ? <ChannelLogo channel={row.channel} size={logo} /> : null;
      }}
      renderPage={(index, state) => (
        <ProgramPage
          {...state}
          grid={grid}
          rows={data.slice(index, index + 1)}
          span={day}
          findStart={(entries) => {
            // The first entry that ends after the remembered time is the one to start at. At
            // 20:15, an entry ending at 20:00 is passed over and one ending at 21:00 is taken; if
            // all have ended, the result is -1.
            const time = findTime(memory.get().dayTime, day.start);
            return entries.findIndex(({ airTime }) => airTime.end > time);
          }}
          onMove={({ airTime }) =>
            memory.set({ dayTime: getDayTime(Math.max(airTime.start, day.start), day.start) })
          }
        />
      )}
      onPageChange={(index) => {
        const channel = data[index]?.channel;
        // An index without a row has no channel, so undefined is written and reported.
        memory.set({ channelId: channel?.channelId });
        onPageChange({ tabIndex: index, channel });
      }}
      onReachTab={setLastTab}
    />
  );
}
