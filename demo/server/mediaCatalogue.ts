/*
 * Adapts the catalogue to the narrower view that the media code asks for. The returned object
 * holds the catalogue and the request path in its closure and looks records up when it is called,
 * so an unknown id gives undefined at that moment. The path serves recording() alone, which takes
 * its programme from the mark in the address.
 */
import type { Catalogue } from '../data/types.ts';
import type { MediaCatalogue } from '../media/index.ts';
import { readMarkedSchedule } from './streamMark.ts';

/** What streams and pictures need to know; titles in English. */
export function describeMedia(catalogue: Catalogue, path: string): MediaCatalogue {
  return {
    channel(id) {
      const channel = catalogue.channel(id);
      return (
        channel && {
          id,
          name: channel.name,
          liveWindowSeconds: channel.liveWindow,
          kind: channel.profile,
        }
      );
    },
    programme(scheduleId) {
      const programme = catalogue.programme(scheduleId);
      if (!programme) return undefined;
      const { channelId, title, start, end, category } = programme;
      // The setting belongs to the channel, not to the programme; a channel that is not found
      // counts as having no thumbnails.
      const thumbnailsEnabled = catalogue.channel(channelId)?.thumbnails ?? false;
      return {
        scheduleId,
        channelId,
        title: title.en,
        start,
        end,
        genre: category.en,
        thumbnailsEnabled,
      };
    },
    film(id) {
      const film = catalogue.film(id);
      if (!film) return undefined;
      const title = film.title.en ?? film.title.cs ?? film.title.sk ?? film.originalTitle ?? '';
      const genre = film.categories[0]?.genres[0]?.name.en;
      const known = {
        id,
        title,
        durationSeconds: film.duration,
        thumbnailsEnabled: film.thumbnails,
        dubbed: film.dubbed,
        subtitles: film.subtitles,
        hasSurroundSound: film.surround === true,
      };
      // Without a category or genre the key is left out altogether, not set to undefined.
      return genre ? { ...known, genre } : known;
    },
    series(id) {
      const serie = catalogue.serie(id);
      if (!serie) return undefined;
      const genre = serie.categories[0]?.genres[0]?.name.en;
      const title = serie.title.en ?? serie.originalTitle ?? '';
      return genre ? { title, genre } : { title };
    },
    recording() {
      const scheduleId = readMarkedSchedule(path);
      return scheduleId === undefined ? undefined : { scheduleId };
    },
  };
}
