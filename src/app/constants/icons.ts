/** Packaged pictures by icon name. */
export const ICONS = Object.freeze({
  alarm: require('@assets/runtime/icons/alarm_system.png'),
  archive: require('@assets/runtime/icons/archive.png'),
  lock: require('@assets/runtime/icons/lock.png'),
  player_record_on: require('@assets/runtime/icons/player_record_on.png'),
  record_series: require('@assets/runtime/icons/record_series.png'),
}) satisfies Readonly<Record<string, number>>;
