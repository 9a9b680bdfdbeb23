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
    // Over a bright preview picture too.
    backgroundContainer: {
      height: 25,
      bottom: 0,
      borderRadius: 4,
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
    time: { fontFamily: Theme.mediumFont, fontSize: 15, lineHeight: 25 },
  },
};
