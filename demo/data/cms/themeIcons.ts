/** Short names of the icon fonts in the tables below. */
const FONTS: Readonly<Record<string, string>> = {
  FA: 'fontAwesome',
  MI: 'materialIcons',
  MCI: 'materialCommunityIcons',
  ION: 'ionicons',
  AD: 'antDesign',
};

/** "name=font:glyph", divided by blanks. */
const GROUPS: Readonly<Record<string, string>> = {
  menu: 'more=FA:bars forward=FA:chevron-right back=MI:chevron-left menuScrollUp=FA:chevron-up menuScrollDown=FA:chevron-down',
  player:
    'play=MI:play-arrow pause=MI:pause cast=MI:cast settings=FA:sliders seekForward=MI:forward-10 seekBackward=MI:replay-10 pictureInPicture=MI:picture-in-picture-alt ' +
    'fullSchedule=MI:dvr fullscreen=MI:fullscreen audioAndSubs=MI:subtitles moreEpisodes=MI:burst-mode previousEpisode=MI:skip-previous nextEpisode=MI:skip-next ' +
    'otherChannels=MI:burst-mode record=MI:fiber-manual-record startOver=MI:replay volumeUp=MI:volume-up volumeDown=MI:volume-down volumeOff=MI:volume-off',
  settings:
    'back=ION:ios-arrow-back checkmark=AD:check chevronRight=ION:ios-arrow-forward check=MCI:check close=AD:close iphone=MI:phone-iphone android=MI:phone-android ' +
    'ipad=MCI:tablet-ipad tabletAndroid=MCI:tablet-android laptop=MCI:laptop language=MI:language info=MI:info service=MI:swap-horiz appTheme=MI:palette',
  search: 'dropdownItem=MCI:clock-outline input=MI:search clear=MI:clear cancel=MI:cancel',
  details:
    'addToList=MCI:plus removeFromList=MI:check record=MCI:record share=MCI:share-variant play=ION:play remind=MI:alarm-add unrated=MCI:star-outline rated=MCI:star ' +
    'startOver=MI:replay purchase=MI:shopping-cart rent=MI:local-movies geoBlocked=MI:vpn-lock cancelRecording=MI:cancel deleteRecording=MI:delete setReminder=MI:alarm-add reminderIsSet=MI:alarm-on',
  myContent:
    'myList=MCI:plus downloads=MCI:cellphone-arrow-down recordings=MCI:record purchases=MCI:credit-card reminders=MCI:alarm-check recentlyWatched=MCI:history pencil=MCI:pencil trash=ION:md-trash',
  auth: 'incorrect=AD:exclamationcircle',
  about: 'buttonIcon=MCI:exit-to-app',
  pinControl: 'checkmark=FA:check backspace=MI:backspace',
  packshot:
    'moreInfo=ION:ios-information-circle-outline play=MI:play-arrow check=MI:check delete=MI:delete cancel=MI:clear',
  epg: 'chevronRight=MI:chevron-right filter=MI:list calendar=MI:insert-invitation',
  common:
    'modalClose=MI:close dropdownExpand=MI:expand-more arrowUp=MI:keyboard-arrow-up arrowDown=MI:keyboard-arrow-down',
  account: 'user=MI:person subscriptions=MI:subscriptions parentalControl=MI:lock signin=MI:login',
  chromecast:
    'tv=MI:tv volumeUp=MI:volume-up volumeOff=MI:volume-off volumeDown=MI:volume-down castConnected=MI:cast-connected skipPrev=MI:skip-previous related=MI:burst-mode ' +
    'subtitles=MI:subtitles seekForward=MI:forward-10 seekBackward=MI:replay-10',
};

/** Icon names of CMS menus with their glyphs, all of one font. */
const MENU_GLYPHS =
  'dashboard=home new-movies=film live-tv=tv search=search rewind-2=history settings=cog account=user play-button=play-circle series=square menu=bars guide=list all-movies=film ' +
  'mail=envelope notifications=volume-up no-notifications=volume-off clock=clock-o lock-disabled=unlock-alt record=circle min=minus-circle plus=plus-circle cross=remove ' +
  'rewind-1=backward fast-forward=forward share=share-alt-square star=star-o star-full=star circle=circle-o circle-full=circle info=info-circle half-moon=moon-o ' +
  'signout=sign-out sign-in=sign-in backspace=window-close bars=bars heart=heart angle-down=angle-down';

/**
 * Splits a table into pairs and keeps their order. Entries are divided by exactly one blank, which
 * is why the pieces of a long table end with a blank before they are joined; without it the last
 * entry of one piece would run into the first of the next.
 */
function entries(table: string): [name: string, value: string][] {
  return table.split(' ').map((entry) => {
    // Splits at "=", so neither a name nor a value may contain that sign. An entry lacking it gets
    // an empty value instead of undefined.
    const [name = '', value = ''] = entry.split('=');
    return [name, value];
  });
}

/**
 * Turns one table into icons by name: "back=MI:chevron-left" becomes back with iconFont
 * "materialIcons" and iconName "chevron-left". If a name occurs twice in a table, the later entry
 * wins.
 */
function iconsOf(table: string): Record<string, object> {
  return Object.fromEntries(
    entries(table).map(([name, value]) => {
      // The part before the colon has to be a key of FONTS; an unlisted short name would leave
      // iconFont undefined without any error.
      const [font = '', iconName] = value.split(':');
      return [name, { iconFont: FONTS[font], iconName }];
    }),
  );
}

/**
 * Expands the icon tables and adds what they cannot express: the menu's font and glyph map, and
 * two pictures for the guide. The image function comes from the caller and turns a picture name
 * into its full address, so no base address is needed here.
 */
export function createThemeIcons(image: (name: string) => string): object {
  // The same icon name may occur in several groups with different glyphs, as "record" does in
  // player and details, so each table becomes an object of its own.
  const groups = Object.fromEntries(
    Object.entries(GROUPS).map(([name, table]) => [name, iconsOf(table)]),
  );
  // The menu and epg keys after the spread replace the groups of the same name. Each one spreads
  // its group in again first, otherwise icons such as "more" or "filter" would be lost. Entries of
  // iconsMap use name and font as keys, unlike the other icons: "dashboard=home" becomes dashboard
  // with name "home" and font "fontAwesome".
  return {
    ...groups,
    menu: {
      ...groups.menu,
      navbarFont: FONTS.FA,
      iconsMap: Object.fromEntries(
        entries(MENU_GLYPHS).map(([icon, glyph]) => [icon, { name: glyph, font: FONTS.FA }]),
      ),
    },
    epg: {
      ...groups.epg,
      portraitChannelView: { iconImage: image('background/epg-channels') },
      portraitTimeView: { iconImage: image('background/epg-time') },
    },
  };
}
