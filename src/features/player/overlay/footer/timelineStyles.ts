import { Theme } from '@/base/theme';
import type { TimelineStyles } from '@/player/timeline/bar/timelineStyles';

/** The seek bar in the colours of the app. */
export const timelineStyles: TimelineStyles = {
  container: { flex: 1, marginHorizontal: 15 },
  progressBar: { backgroundColor: Theme.primaryActiveColor },
  progressLive: { backgroundColor: Theme.primaryActiveColor },
  buffered: { backgroundColor: Theme.primaryTextColor },
  dvrWindow: { backgroundColor: Theme.primaryTextColor },
  progressTime: {
    container: { bottom: 35, height: 25 },
    backgroundContainer: { backgroundColor: 'transparent', height: 25, bottom: 0 },
    time: { fontSize: 15, lineHeight: 25 },
  },
};
