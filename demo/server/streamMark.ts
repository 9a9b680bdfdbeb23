/**
 * The part of a stream address that makes every answer a new one. It also carries the programme of
 * a recording, so that nothing has to be kept for an address.
 */
let counter = 0;

export function makeStreamMark(now: number, scheduleId = 0): string {
  counter += 1;
  return [now, counter, scheduleId].map((part) => Math.floor(part).toString(36)).join('-');
}

/** The programme behind the mark in "/recording/70001/MARK/master.m3u8". */
export function readMarkedSchedule(path: string): number | undefined {
  const [, schedule] =
    /^\/recording\/[^/]+\/[0-9a-z]+-[0-9a-z]+-([0-9a-z]{1,9})(?:\/|$)/.exec(path) ?? [];
  return schedule ? Number.parseInt(schedule, 36) : undefined;
}
