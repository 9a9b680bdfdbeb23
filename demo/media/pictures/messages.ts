import type { Subject } from '../../../artwork/pictures/titles.ts';

/** What notices and slides say: their pictures carry the whole message. */
export interface Message extends Subject {
  text: string;
}

const about = (title: string, genre: string, text: string): Message => ({
  title,
  genre,
  id: text || title,
  text,
});

export const NOTICES: Readonly<Record<string, Message>> = {
  spring: about('Garden', '', 'A new season of stories'),
  recordings: about('City roofs', '', 'Record tonight, watch whenever you like'),
  kids: about('', 'For children', 'A weekend for the little ones'),
};

/** Without lettering: the app writes its own titles over them. */
const WELCOME = [about('Lighthouse', '', ''), about('City roofs', '', ''), about('Castle', '', '')];

/** By the name in front of the number of the slide. */
export const SLIDES: Readonly<Record<string, readonly Message[]>> = {
  'welcome-en': WELCOME,
  'welcome-sk': WELCOME,
  canalplus: [
    about('', 'Science fiction', 'Canal+ is part of your television'),
    about('', 'Football', 'Films, series and great sport'),
    about('Harbour', '', 'One sign-in, and you are there'),
  ],
};
