/** After how many minutes unlocked content is locked again; 0 is never. */
export const autoLockingItems = [
  { id: 'dontAutoLock', label: 'SETTINGS.PARENTAL_CONTROL_AUTO_DONT', value: 0 },
  { id: 'autoLock5', label: 'SETTINGS.PARENTAL_CONTROL_AUTO_5', value: 5 },
  { id: 'autoLock30', label: 'SETTINGS.PARENTAL_CONTROL_AUTO_30', value: 30 },
  { id: 'autoLock120', label: 'SETTINGS.PARENTAL_CONTROL_AUTO_2H', value: 120 },
] as const;
