/**
 * Holds the English texts for browsing and watching: title details, the TV guide, the user's list,
 * search, sorting and history. Most entries are fixed labels, while those with braces are ICU
 * messages that need their arguments by name. Plural messages such as movie and season return the
 * word alone, so the caller writes the number; numberOfSeasons includes it and turns 3 into "3
 * Seasons". For duration, 1 and 30 give "1 h 30 m", and 0 hours leaves the hours out. Error F02
 * takes such a duration text as one of its values.
 */
export const asset = {
  blocked: { title: 'Blocked Content', metadata: 'Data not accessible', unlock: 'Unlock' },
  castAndCrew: {
    title: 'Cast and crew',
    crewType: {
      actor: 'Actor',
      animator: 'Animator',
      assistant_editor: 'Assistant editor',
      associate_producer: 'Associate producer',
      cast: 'Cast',
      choreographer: 'Choreographer',
      cinematographer: 'Cinematographer',
      complainant: 'Complainant',
      composer: 'Composer',
      conductor: 'Conductor',
      consulting_editor: 'Consulting editor',
      consulting_producer: 'Consulting producer',
      creator: 'Creator',
      crew: 'Crew',
      designer: 'Designer',
      director: 'Director',
      editor: 'Editor',
      executive_producer: 'Executive producer',
      host: 'Host',
      lyricist: 'Lyricist',
      other: 'Other',
      producer: 'Producer',
      production_assistant: 'Production assistant',
      subject: 'Subject',
      supervising_editor: 'Supervising editor',
      supervising_producer: 'Supervising producer',
      writer: 'Writer',
    },
  },
  clip: '{count, plural, one {Clip} few {Clips} other {Clips}}',
  duration: '{hours, plural, =0 { } other {{hours} h}} {minutes} m',
  genres: {
    title: '{count, plural, one {Genre} few {Genres} other {Genres}}',
    all: { title: 'All genres' },
    noData: { title: 'No genres available' },
  },
  info: { openButton: 'More info', closeButton: 'Less info' },
  liveBadge: 'Live',
  liveEvent: '{count, plural, one {Live Event} few {Live Events} other {Live Events}}',
  movie: '{count, plural, one {Movie} few {Movies} other {Movies}}',
  newReleaseBadge: 'New',
  newSeasonBadge: 'New season',
  upcomingBadge: 'Coming soon',
  onThisChannel: 'On this channel',
  playback: {
    continueButton: 'Continue watching',
    playButton: 'Play',
    playLatestEpisodeButton: 'Play latest episode',
    playLockedButton: 'Unlock and play',
    playPodcastButton: 'Play podcast',
    playSeriesButton: 'Play series',
    purchaseButton: 'See purchase options',
    unavailableButton: 'Unavailable',
    watchLiveButton: 'Watch live',
    watchNowButton: 'Watch now',
  },
  rate: {
    title: 'Rate this title',
    description: 'How did you like it?',
    addButton: 'Rate',
    deleteButton: 'Remove rating',
  },
  related: 'Related',
  series: {
    label: '{count, plural, one {Serie} few {Series} other {Series}}',
    numberOfSeasons: '{number, number} {number, plural, one {Season} other {Seasons}}',
    season: '{count, plural, one {Season} few {Seasons} other {Seasons}}',
    seasonInitial: 'S',
    moreEpisodes: 'More episodes',
    episode: {
      initial: 'E',
      label: '{count, plural, one {Episode} few {Episodes} other {Episodes}}',
      number: 'S{seasonNumber} E{episodeNumber} - {episodeTitle}',
      numberShort: 'S{seasonNumber} E{episodeNumber}',
    },
  },
  shareButton: 'Share',
  showAll: 'Show all',
  tab: {
    details: 'Details',
    episodes: 'Episodes',
    related: 'Related',
    trailer: 'Trailer',
    trailers: 'Trailers',
  },
};

/**
 * The adult label here is a plain string, unlike the entry of the same name in pin.enter, which is
 * an object with a description. The word for live programs also appears as asset.liveBadge, so
 * change both together.
 */
export const epg = {
  title: 'TV guide',
  live: 'Live',
  contentLockedAdult: 'Adult content',
  noData: { title: 'No programs available' },
};

/**
 * The name "my list" runs through the titles, the confirmations and the page titles in analytics;
 * renaming the list means changing all of them.
 */
export const favorites = {
  manage: {
    title: 'My list',
    add: { title: 'Add to my list', success: 'Added to your list.' },
    delete: { title: 'Remove from my list', success: 'Removed from your list.' },
    edit: { title: 'Edit my list' },
    noData: {
      title: 'Your list is empty',
      description: 'Add movies and series that you want to watch later.',
      goButton: 'Find something to watch',
    },
  },
};

/**
 * The quotation marks around {term} are typographic on purpose of the syntax: a straight
 * apostrophe directly before the brace would make ICU print "{term}" itself instead of what the
 * user typed.
 */
export const search = {
  title: 'Search',
  continueTyping: 'Keep typing to search',
  doYouMean: 'Did you mean',
  noData: {
    title: 'No results',
    description:
      'Couldn’t find ‘{term}‘. Try searching again using a different spelling or keyword.',
  },
  recommended: 'Recommended',
};

/**
 * Asc and Desc in the keys refer to the value being sorted, and the labels say what comes first: a
 * rising duration is "Shortest first", a falling release date "Newest first". Swapping two labels
 * would leave the sorting as it is and mislead the user.
 */
export const sorting = {
  recommended: 'Recommended',
  durationAsc: 'Shortest first',
  durationDesc: 'Longest first',
  nameAsc: 'A to Z',
  nameDesc: 'Z to A',
  ratingAsc: 'Lowest rated first',
  ratingDesc: 'Highest rated first',
  releaseDateAsc: 'Oldest first',
  releaseDateDesc: 'Newest first',
};

/**
 * The back button repeats the page's title inside its sentence, so the two change together.
 */
export const myContent = { title: 'My content', backButton: 'Back to my content' };

/**
 * Users see this as "Recently watched", but the texts for deleting an account or a profile call it
 * the watch history.
 */
export const watchHistory = {
  title: 'Recently watched',
  noData: { title: 'Nothing here yet', description: 'Titles that you watch will appear here.' },
};
