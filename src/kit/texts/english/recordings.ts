/**
 * Holds the English texts for recordings, reminders and downloads as nested groups, where the
 * names on the way to a text, joined by dots, form its key. Texts with a brace go through the ICU
 * parser in `messageFormat`; the others are shown as written. The names in braces are a contract
 * with the callers, so renaming one here leaves its place without the value. A `count` of 1 picks
 * the `one` form, "Recording canceled.", and 3 picks `other`, "Canceled 3 recordings."; 0 also
 * takes `other` in English. The forms of `withDetails` end in a separator and a space because a
 * title is put behind them.
 */
export const recordings = {
  add: {
    addButton: 'Record',
    success: 'Recording added.',
    planned: { success: 'Recording planned.' },
  },
  cancel: {
    cancelButton: 'Cancel {count, plural, one {recording} other {recordings}}',
    cancelConfirm: {
      title: 'Cancel recording?',
      description: 'This program will not be recorded.',
    },
    success: '{count, plural, one {Recording canceled.} other {Canceled {count} recordings.}}',
  },
  delete: {
    title: 'Delete recordings',
    description: 'Select the recordings that you want to delete.',
    deleteButton: 'Delete {count, plural, one {recording} other {recordings}}',
    deleteConfirm: {
      title: '{count, plural, one {Delete recording?} other {Delete {count} recordings?}}',
      description: 'You are about to delete all recordings for {assetTitle}.',
    },
    planned: {
      success:
        '{count, plural, one {Removed from Planned recordings.} other {Deleted {count} recordings.}}',
    },
    success: '{count, plural, one {Recording deleted} other {Deleted {count} recordings.}}',
    /** The title of what was deleted follows. */
    withDetails: {
      success: '{count, plural, one {Recording deleted · } other {Deleted {count} recordings · }}',
    },
  },
  manage: {
    title: 'Recordings',
    description: 'Watch and manage your recordings.',
    done: 'Recorded',
    planned: 'Planned',
    noData: {
      title: 'No recordings yet',
      description: 'Record a program in the TV guide to find it here.',
    },
  },
  series: {
    add: {
      title: 'Record series',
      description: 'Do you want to record this episode or all episodes?',
    },
    allEpisodesButton: 'All episodes',
    thisEpisodeButton: 'This episode',
    cancel: {
      title: 'Cancel series recording',
      description: 'Do you want to cancel this episode or all episodes?',
    },
    cancelConfirm: {
      title: 'Cancel all planned recordings?',
      description: 'You are about to cancel all planned recordings for {assetTitle}.',
    },
  },
};

/**
 * `show.description` uses `minutes` twice, once to write the number and once to choose the word: 1
 * gives "1 minute", 10 gives "10 minutes". `descriptionShort` has its five minutes as fixed text
 * and takes `title` and `channel` only, so its wording fits no other lead time.
 */
export const reminders = {
  add: { addButton: 'Remind me', success: 'Reminder set.' },
  remove: { removeButton: 'Remove reminder', success: 'Reminder removed.' },
  manage: {
    title: 'Reminders',
    noData: {
      title: 'No reminders yet',
      description: 'Set a reminder in the TV guide and never miss the start.',
    },
  },
  show: {
    title: 'Reminder',
    description:
      '{title} is starting in {minutes} {minutes, plural, one {minute} other {minutes}}. Do you want to go to the channel?',
    descriptionShort: '{title} is starting in 5 minutes on {channel}.',
    alreadyStarted: '{title} has started. Do you want to go to the channel?',
    switchChannelButton: 'Go to channel',
    stayHereButton: 'Stay here',
  },
};

export const downloads = {
  manage: {
    title: 'Downloads',
    add: { success: 'Added to Downloads.' },
    cancel: { cancelButton: 'Cancel download' },
    delete: {
      title:
        '{count, plural, =0 {Select items to delete.} one {Delete {count} item.} other {Delete {count} items.}}',
      deleteButton: 'Delete',
      deleteAllButton: 'Delete all',
      success: 'Deleted {count, plural, one {{count} item} other {{count} items}} from Downloads.',
    },
    deleteAllConfirm: {
      title: 'Delete all downloads?',
      description: 'Are you sure you want to delete your {count}\u00a0downloads ({storageUsed})?',
    },
    downloaded: { title: 'Downloaded', description: 'You can watch this title offline.' },
    noData: {
      title: 'No downloads yet',
      description: 'Download movies and episodes to watch them offline.',
    },
    refreshDownloadButton: 'Refresh download',
    retryButton: 'Try again',
  },
  status: {
    wait: {
      title: 'Waiting to download',
      description: 'This download will start as soon as the others are done.',
    },
  },
  videoQuality: {
    title: 'Download quality',
    description: 'Higher quality takes more space and time.',
    high: 'High',
    standard: 'Standard',
    low: 'Low',
  },
  wifi: { title: 'Download over Wi-Fi only', description: 'Uses no mobile data.' },
};
