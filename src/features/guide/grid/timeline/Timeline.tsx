/*
 * Draws one day of the guide as a grid of channels and times inside a scrolling frame. The scroll
 * hook decides which rows and which stretch of time are drawn. The keyboard hook works on the same
 * frame ref and takes findStart and reveal from the scroll hook, so it has to be called after it.
 * A press on a cell and the Enter key both end in onOpen, which passes the programme on to
 * onPressCell.
 */
import { NavigationContext } from '@react-navigation/native';
import {
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useState,
} from 'react';
import { Device } from '@/base/device';
import { isWebBased } from '@/kit/runtime/buildValues';
import { getDaySpan, toWidth } from '../geometry';
import { countRows, type GridMemory, useMoreRows } from '../gridMemory';
import { RowsToCome } from '../RowsToCome';
import type { EpgTimelineTheme } from '../themes';
import type { EpgGridHandle, EpgGridProps } from '../types';
import { BrowserFrame } from './BrowserFrame';
import { ChannelColumn } from './ChannelColumn';
import { DeviceFrame } from './DeviceFrame';
import { NowLine } from './NowMarker';
import { RestingPlaceContext } from './restingPlace';
import { TimeAxis } from './TimeAxis';
import { TimelineRow } from './TimelineRow';
import { useGridKeyboard } from './useGridKeyboard';
import { useTimelineScroll } from './useTimelineScroll';

interface TimelineProps extends EpgGridProps {
  ref?: Ref<EpgGridHandle>;
  theme: EpgTimelineTheme;
  memory: GridMemory;
}

/** Channels down the side, time across the top. */
export function Timeline(props: TimelineProps) {
  const { ref, theme, memory, data, selectedDate, lockedContentTitle, onPressCell } = props;
  const day = getDaySpan(selectedDate);
  const idPrefix = useId();
  // What is left in frameInputs (initialOffset, onMove and onResize) goes to the frame untouched
  // and closes the circle: the frame reports its moves, and the hook answers with new rows and a
  // new drawnTime.
  const { frame, rows, drawnTime, restingPlace, findStart, reveal, ...frameInputs } =
    useTimelineScroll(props, theme, day, memory);
  useMoreRows(props, rows.last);

  const [selectedId, setSelectedId] = useState<number>();
  const keyboard = useGridKeyboard({
    data,
    day,
    idPrefix,
    frame,
    findStart,
    reveal,
    onOpen: (program) => {
      // On tablets the details lie beside the grid; other faces leave it for them.
      if (Device.isTablet) setSelectedId(program.getId());
      onPressCell(program);
    },
  });
  // Without a dependency list the handle is made anew with each drawing, so removeFocus calls the
  // takeBack that knows whether a programme is open now.
  useImperativeHandle(ref, () => ({
    removeFocus: () => {
      setSelectedId(undefined);
      keyboard.takeBack();
    },
  }));
  const navigation = use(NavigationContext);
  // The listener below stays the same while the navigation does, yet takeBack reads state that
  // changes. The effect event lets the old listener reach the latest takeBack.
  const onReturn = useEffectEvent(keyboard.takeBack);
  useEffect(() => navigation?.addListener('focus', () => onReturn()), [navigation]);

  const rowHeight = theme.cell.container.height;
  const rowCount = countRows(props);
  // The range is worked out without an upper bound and may pass the rows held. With rows 5 to 12
  // (the end not counted) and 8 channels, 5 to 7 are drawn from data, and the last RowsToCome
  // takes 8 to 11 as far as rowCount allows.
  const last = Math.min(rows.last, data.length);
  const cells = { theme, lockedContentTitle, idPrefix, onPress: keyboard.press };
  const Frame = isWebBased ? BrowserFrame : DeviceFrame;
  return (
    <Frame
      ref={frame}
      {...frameInputs}
      keyboard={keyboard.props}
      theme={theme}
      contentSize={{ width: toWidth(day, theme.PIXELS_PER_MIN), height: rowCount * rowHeight }}
      axis={
        <TimeAxis
          day={day}
          drawn={drawnTime}
          theme={theme}
          currentTimeLabelText={props.currentTimeLabelText}
        />
      }
      sidebar={<ChannelColumn data={data} drawn={rows} theme={theme} />}
    >
      <NowLine day={day} theme={theme} />
      <RestingPlaceContext value={restingPlace}>
        {data.slice(rows.first, last).map((item, position) => {
          // Positions in the slice begin at zero. The place from the top and the comparison with
          // markedRow need the row's number in the whole list.
          const row = rows.first + position;
          // While another day loads, its channels are known already.
          return item.programs.length === 0 ? (
            <RowsToCome
              key={item.channel.channelId}
              rows={{ first: row, last: row + 1 }}
              rowHeight={rowHeight}
            />
          ) : (
            <TimelineRow
              key={item.channel.channelId}
              item={item}
              top={row * rowHeight}
              day={day}
              drawn={drawnTime}
              settings={cells}
              selectedId={selectedId}
              keyboardIndex={row === keyboard.markedRow ? keyboard.index : undefined}
            />
          );
        })}
      </RestingPlaceContext>
      <RowsToCome
        rows={{
          first: Math.max(rows.first, data.length),
          last: Math.min(rows.last, rowCount),
        }}
        rowHeight={rowHeight}
      />
    </Frame>
  );
}
