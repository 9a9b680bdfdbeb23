/*
 * Logs each page turn with its direction, found by comparing the tab with the one before, which
 * the closure keeps. One log therefore has to serve the whole visit.
 */
import { logEvent } from '@/state/store';
import type { GridPageEvent } from './grid/types';

/** Reports how the viewer pages through the upright guide, and in which direction. */
export function createPageLog() {
  let previous: GridPageEvent | undefined;
  return (event: GridPageEvent): void => {
    const { tabIndex, channel, time } = event;
    // Tab 5 after tab 3 is forward; a first event, or an equal or lower tab, is not.
    const isForward = previous !== undefined && tabIndex > previous.tabIndex;
    previous = event;
    const report = (content1: number, content2: string) =>
      logEvent({ type: 'navigation', subtype: 'epgFullBrowse', content1, content2 });
    if (channel) report(channel.channelId, isForward ? 'nextChannel' : 'prevChannel');
    else if (time) report(time.getTime(), isForward ? 'future' : 'past');
  };
}
