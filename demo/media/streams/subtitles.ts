/*
 * Builds the WebVTT text of one subtitle segment: a single cue as long as the segment, with the
 * label of the timeline and the current place in it. Live streams show the time of day, others the
 * position.
 */
import { SEGMENT_SECONDS } from './loop.ts';
import { secondsOfSegment, type Timeline } from './timeline.ts';

const DEFAULT_ZONE = 'Europe/Bratislava';
let clockFormat: Intl.DateTimeFormat | undefined;

/** Live subtitles show the time of day as the operator's clocks do. */
function formatClock(moment: number): string {
  // Made once, at the first live cue, so a later change of DEMO_ZONE has no effect. An empty value
  // counts as unset.
  clockFormat ??= new Intl.DateTimeFormat('en-GB', {
    timeZone: process.env.DEMO_ZONE || DEFAULT_ZONE,
    timeStyle: 'medium',
  });
  return clockFormat.format(moment);
}

function formatPosition(seconds: number): string {
  const whole = Math.floor(seconds);
  // 140 seconds give 0, 2 and 20 after rounding down, so "00:02:20".
  return [whole / 3600, (whole / 60) % 60, whole % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
}

/** One cue that tells what is playing, and where: "Film 1001 00:02:20". */
export function subtitleSegment(timeline: Timeline, index: number): string {
  const start = index * SEGMENT_SECONDS;
  const end = start + secondsOfSegment(timeline, index);
  const place =
    timeline.isLive && timeline.origin !== undefined
      ? formatClock(timeline.origin + start * 1000)
      : formatPosition(start);
  const stamp = (seconds: number) =>
    `${formatPosition(seconds)}.${String(Math.round((seconds % 1) * 1000)).padStart(3, '0')}`;
  return `WEBVTT
X-TIMESTAMP-MAP=LOCAL:00:00:00.000,MPEGTS:0

${stamp(start)} --> ${stamp(end)}
${timeline.label} ${place}
`;
}
