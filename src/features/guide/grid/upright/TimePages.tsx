/*
 * Lays the chosen day out as pages of one hour, each a ProgramPage over all channels. The place
 * lives in the shared memory and not in state: scrolling writes the topmost channel, turning a
 * page writes the time of day, and both are read back when a page looks for its start. So the next
 * hour opens at the channel the viewer was looking at.
 */
import { Text } from 'react-native';
import { getHoursAndMinutes } from '@/base/time/digits';
import { HOUR } from '@/base/time/units';
import { clamp, findTime, getDaySpan, getDayTime } from '../geometry';
import { Pages } from './Pages';
import { ProgramPage } from './ProgramPage';
import type { UprightPagesProps } from './UprightGuide';

/** An hour on each page, with what runs in it, channel by channel. */
export function TimePages({ grid, memory }: UprightPagesProps) {
  const { portraitTheme: theme, data, selectedDate, onPageChange } = grid;
  const day = getDaySpan(selectedDate);
  const count = (day.end - day.start) / HOUR;
  const getStart = (index: number) => day.start + index * HOUR;
  // Whole hours from the start of the day: a remembered time 20.5 hours in gives page 20. The
  // clamp below keeps the result between the first and the last page.
  const findPage = () => Math.floor((findTime(memory.get().dayTime, day.start) - day.start) / HOUR);
  return (
    <Pages
      // Clocks that change leave out an hour or have it twice, which moves those behind it.
      key={count}
      count={count}
      initialIndex={clamp(findPage(), 0, count - 1)}
      tabWidth={theme.scrollableTabBar.tab.timeTabWidth}
      theme={theme}
      renderTab={(index) => (
        <Text style={theme.scrollableTabBar.text}>{getHoursAndMinutes(getStart(index))}</Text>
      )}
      renderPage={(index, state) =>
        data.length > 0 ? (
          <ProgramPage
            {...state}
            grid={grid}
            rows={data}
            span={{ start: getStart(index), end: getStart(index + 1) }}
            findStart={(entries) => {
              // Read when the search runs, so it sees the latest scroll. A channel without a
              // programme in this hour gives -1, which ProgramPage raises to 0, the top.
              const { channelId } = memory.get();
              return entries.findIndex(({ channel }) => channel.channelId === channelId);
            }}
            onMove={({ channel }) => memory.set({ channelId: channel.channelId })}
          />
        ) : null
      }
      onPageChange={(index) => {
        // Stored relative to the start of the day, so that the time can be found again on another
        // date. The caller is told the absolute time.
        memory.set({ dayTime: getDayTime(getStart(index), day.start) });
        onPageChange({ tabIndex: index, time: new Date(getStart(index)) });
      }}
    />
  );
}
