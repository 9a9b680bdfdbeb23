/*
 * Works out on demand what runs on each channel, without storing programmes. A day's plan of slots
 * is made once for each channel, kind of day and length, and kept. A programme is then computed
 * from its channel, day, place and slot, which is why an id alone is enough to find it again.
 * Lookups by day, window, moment or search all walk these plans and build programmes only for the
 * slots they return. Times inside a plan are minutes since local midnight, and the calendar turns
 * days into moments.
 */
import type { Calendar } from './calendar.ts';
import { MINUTE, SECOND } from './durations.ts';
import { episodeTitles } from './material/episodeTitles.ts';
import { hash, pick } from './random.ts';
import { HARBOUR, SHOWS, type Show, showsOf } from './shows.ts';
import type { AdSchedule, CatalogueSize, Channel, Ms, Programme } from './types.ts';
import { planDay, type Slot } from './weeklyPlan.ts';
import { containsText, plain, words } from './words.ts';

const DAYS_BACK: Record<CatalogueSize, number> = { tiny: 1, default: 7, large: 14 };
/** The app offers ten. */
const DAYS_AHEAD: Record<CatalogueSize, number> = { tiny: 1, default: 10, large: 14 };
const PROGRAMMES_A_DAY: Record<CatalogueSize, number> = { tiny: 25, default: 25, large: 38 };
/** Before this hour live programmes are shown from a recording. */
const FIRST_LIVE_HOUR = 5;
const EPISODES_OF_A_SERIES = 96;
/**
 * Counted for each show found, not for the search as a whole.
 */
const SHOWINGS_FOUND = { ofSeries: 3, ofOthers: 1 };

const titlesOfEpisodes = episodeTitles.map(words);

/**
 * Names one programme: its place is the index of its slot in the plan of that day.
 */
interface Place {
  channel: Channel;
  day: number;
  place: number;
}

export type Schedule = ReturnType<typeof createSchedule>;

export function createSchedule(
  size: CatalogueSize,
  seed: number,
  calendar: Calendar,
  channels: readonly Channel[],
) {
  const byId = new Map(channels.map((channel) => [channel.id, channel]));
  // A week has four kinds of days, so there are few plans however far somebody pages.
  const plans = new Map<string, readonly Slot[]>();

  // Days 1 to 4 of the week share one plan. The length belongs in the key because a day on which
  // the clocks change needs other slots than an ordinary one of the same kind. Plans are shared
  // between days, so nobody may alter one.
  function planOf(channel: Channel, day: number): readonly Slot[] {
    const weekday = calendar.weekday(day);
    const kindOfDay = weekday >= 1 && weekday <= 4 ? 1 : weekday;
    const length = calendar.lengthOfDay(day);
    const key = `${channel.id} ${kindOfDay} ${length}`;
    let plan = plans.get(key);
    if (!plan) {
      plan = planDay({ channel, seed, programmes: PROGRAMMES_A_DAY[size], kindOfDay, length });
      plans.set(key, plan);
    }
    return plan;
  }

  function showAt({ channel, day, place }: Place, slot: Slot): Show {
    // A film slot says only that some film runs here. Which one depends on the day too, so days
    // that share a plan still show different films. Neighbours lie 7 apart in the list, and place
    // 0 of a day gets the film that place 9 had the day before.
    if (slot.show.genre !== 'film') return slot.show;
    // Neighbouring places get films that lie apart in the list. A day goes on nine places further
    // than the one before, which is never where that one ended: no film follows itself.
    const films = showsOf('film');
    return pick(films, (hash(seed, channel.id) % films.length) + (day * 9 + place) * 7);
  }

  function programmeAt(at: Place, slot: Slot): Programme {
    const { channel, day, place } = at;
    const show = showAt(at, slot);
    // Day 1525, channel 7, place 2 gives 1525007002. Channel ids and places must stay below 1000,
    // or their digits run into the next group and the id can no longer be taken apart.
    const scheduleId = day * 1_000_000 + channel.id * 1000 + place;
    const midnight = calendar.startOfDay(day);
    // A rating set on the slot wins over that of the show, even an empty one, which then leaves
    // the field out below.
    const rating =
      slot.rating === undefined ? (channel.id === 6 ? 'P7' : show.rating) : slot.rating;
    // A special is live at any hour, while other live shows need a slot that starts at minute 300
    // or later. For HARBOUR the programme id depends on the day alone, so all showings of a day
    // share it: 901525 on day 1525.
    const programme: Programme = {
      scheduleId,
      // Like the schedule ids, but never the same number.
      programId: show === HARBOUR ? 900_000 + day : 50_000_000_000 + scheduleId,
      channelId: channel.id,
      start: midnight + slot.start * MINUTE,
      end: midnight + slot.end * MINUTE,
      title: show.title,
      isSeries: show.seriesId !== undefined,
      live: show.live && (slot.start >= FIRST_LIVE_HOUR * 60 || show.genre === 'special'),
      description: show.description,
      category: show.category,
      adult: show.adult,
      year: show.year,
      images: [`/images/programme/${scheduleId}.png`, `/images/programme/${scheduleId}-VERT.png`],
      actors: show.actors,
      directors: show.directors,
    };
    if (rating) programme.rating = rating;
    if (show.originalTitle) programme.originalTitle = show.originalTitle;
    // Compared with undefined and not just tested, so that a series numbered 0 would count too.
    if (show.seriesId !== undefined) {
      programme.seriesId = show.seriesId;
      addEpisode(programme, show, day, place);
    }
    return programme;
  }

  // Writes into the programme it is given. A field it does not set stays missing.
  function addEpisode(programme: Programme, show: Show, day: number, place: number): void {
    if (show === HARBOUR) {
      // Of any three days one has no number and one no title.
      if (day % 3 !== 0) programme.episodeNumber = (day % EPISODES_OF_A_SERIES) + 1;
      if (day % 3 !== 1) programme.episodeTitle = pick(titlesOfEpisodes, day);
      return;
    }
    // Series 508 on day 1525 at place 3 gives 5084, which leaves 92, so episode 93. The same place
    // has episode 94 a day later, and after 96 comes 1. The title follows from the number and the
    // series, so an episode keeps its title wherever it is shown.
    const number = (day + (show.seriesId ?? 0) * 7 + place) % EPISODES_OF_A_SERIES;
    programme.episodeNumber = number + 1;
    programme.episodeTitle = pick(titlesOfEpisodes, number * 5 + (show.seriesId ?? 0));
  }

  function programmesOfDay(channelId: number, day: number): Programme[] {
    const channel = byId.get(channelId);
    if (!channel || !calendar.isDay(day)) return [];
    return planOf(channel, day).map((slot, place) => programmeAt({ channel, day, place }, slot));
  }

  // Takes the id apart the way programmeAt put it together. A place beyond the plan finds no slot
  // and gives undefined.
  function programme(scheduleId: number): Programme | undefined {
    const day = Math.floor(scheduleId / 1_000_000);
    const channel = byId.get(Math.floor(scheduleId / 1000) % 1000);
    const place = scheduleId % 1000;
    if (!channel || !calendar.isDay(day) || !Number.isInteger(scheduleId)) return undefined;
    const slot = planOf(channel, day)[place];
    return slot && programmeAt({ channel, day, place }, slot);
  }

  function guideDays(now: Ms) {
    const today = calendar.dayOf(now);
    // Both ends are included: in the default size on day 1525 the guide runs from 1518 to 1535.
    return { first: today - DAYS_BACK[size], last: today + DAYS_AHEAD[size] };
  }

  function programmesBetween(channelId: number, from: Ms, to: Ms, now?: Ms): Programme[] {
    const channel = byId.get(channelId);
    // Written this way round, the test also turns away NaN, for which every comparison is false.
    if (!channel || !(from <= to)) return [];
    // Without a present moment only the window itself limits the days, from day 0 on.
    const days = now === undefined ? { first: 0, last: Number.POSITIVE_INFINITY } : guideDays(now);
    // The evening before may reach into the window.
    const first = Math.max(days.first, calendar.dayOf(from) - 1);
    const last = Math.min(days.last, calendar.dayOf(to));
    const found: Programme[] = [];
    for (let day = first; day <= last && calendar.isDay(day); day++) {
      const midnight = calendar.startOfDay(day);
      planOf(channel, day).forEach((slot, place) => {
        // Both bounds are included, so a programme that ends just as the window opens is found.
        if (midnight + slot.end * MINUTE >= from && midnight + slot.start * MINUTE <= to)
          found.push(programmeAt({ channel, day, place }, slot));
      });
    }
    return found;
  }

  function onAir(channelId: number, now: Ms): { live?: Programme; next?: Programme } {
    const channel = byId.get(channelId);
    if (!channel) return {};
    const today = calendar.dayOf(now);
    // Shortly after midnight the last programme of yesterday may still be on.
    for (const day of [today, today - 1].filter(calendar.isDay)) {
      // Seen from yesterday, ten past midnight is minute 1450 after a day of 24 hours, which a
      // slot running past midnight still covers.
      const minute = (now - calendar.startOfDay(day)) / MINUTE;
      const plan = planOf(channel, day);
      // The end is not included, so where two programmes meet only the later one is on. With no
      // match the index is -1, the slot is undefined and the loop tries the day before.
      const place = plan.findIndex((slot) => slot.start <= minute && minute < slot.end);
      const slot = plan[place];
      if (!slot) continue;
      // After the last place of a day comes place 0 of the next.
      const [nextDay, nextPlace] = place + 1 < plan.length ? [day, place + 1] : [day + 1, 0];
      const nextSlot = planOf(channel, nextDay)[nextPlace];
      return {
        live: programmeAt({ channel, day, place }, slot),
        ...(nextSlot && {
          next: programmeAt({ channel, day: nextDay, place: nextPlace }, nextSlot),
        }),
      };
    }
    return {};
  }

  /** The showings nearest to now: first what is still to come, then what has ended, the latest first. */
  function nearestShowings(shows: ReadonlySet<Show>, now: Ms): Programme[] {
    // Shows are told apart as objects, not by title, so the wanted set must hold the very objects
    // the plans use.
    const found = new Map<Show, (Place & { slot: Slot; end: Ms })[]>();
    const days = guideDays(now);
    // With nothing wanted, the walk through all channels and days is skipped.
    for (const channel of shows.size > 0 ? channels : []) {
      for (let day = days.first; day <= days.last; day++) {
        const midnight = calendar.startOfDay(day);
        planOf(channel, day).forEach((slot, place) => {
          const at = { channel, day, place };
          const show = showAt(at, slot);
          if (!shows.has(show)) return;
          const showings = found.get(show) ?? [];
          showings.push({ ...at, slot, end: midnight + slot.end * MINUTE });
          found.set(show, showings);
        });
      }
    }
    // The end decides, so a programme now on the air counts as still to come.
    const distance = (end: Ms) => (end > now ? end - now : (now - end) * 1000);
    // Nearness orders the showings within one show. The shows themselves stay in the order in
    // which the walk first met them.
    return [...found].flatMap(([show, showings]) =>
      showings
        .sort((one, other) => distance(one.end) - distance(other.end))
        .slice(0, show.seriesId === undefined ? SHOWINGS_FOUND.ofOthers : SHOWINGS_FOUND.ofSeries)
        .map((showing) => programmeAt(showing, showing.slot)),
    );
  }

  return {
    /** Makes the plans of a week, so that the first viewer does not wait for them. */
    prepare(now: Ms) {
      const today = calendar.dayOf(now);
      // Seven days in a row contain all kinds of days, and planOf keeps what it makes, so calling
      // it is enough.
      for (const channel of channels)
        for (let day = today; day < today + 7; day++) planOf(channel, day);
    },
    programmesOfDay,
    programmesBetween,
    programme,
    guideDays,
    onAir,
    searchProgrammes(text: string, now: Ms) {
      const wanted = plain(text);
      return nearestShowings(
        new Set(SHOWS.filter((show) => containsText(show.title, show.originalTitle, wanted))),
        now,
      );
    },
    searchProgrammesByPerson: (name: string, now: Ms) =>
      nearestShowings(
        new Set(
          SHOWS.filter((show) => show.actors.includes(name) || show.directors.includes(name)),
        ),
        now,
      ),
    // Gives undefined for an unknown id and for channels where seeking is not forbidden.
    adSchedule(scheduleId: number): AdSchedule | undefined {
      const found = programme(scheduleId);
      return found && byId.get(found.channelId)?.seekingForbidden
        ? adScheduleOf(found.start, calendar.hourOf(found.start))
        : undefined;
    },
  };
}

/** Every hour of the day shows another kind of ad schedule. */
function adScheduleOf(start: Ms, hour: number): AdSchedule {
  const iso = (seconds: number) => new Date(start + seconds * SECOND).toISOString();
  // Two blocks of a minute each, ten and twenty minutes after the start: for 14:00 they begin at
  // 14:10 and 14:20.
  const blocks = [600, 1200].map((from) => ({
    adStartTimeUTC: iso(from),
    adEndTimeUTC: iso(from + 60),
  }));
  switch (hour % 6) {
    case 0:
      return { success: true, adSkipPolicy: 'NOT_SKIPPABLE', adBlocks: blocks };
    case 1:
      return { success: true, adSkipPolicy: 'FULLY_SKIPPABLE', adBlocks: blocks };
    case 2:
      // Skipping is possible 15 seconds into each block, at second 615 and 1215. The 600 here must
      // match the starts of the blocks above.
      return {
        success: true,
        adSkipPolicy: 'PARTIAL_SKIPPABLE',
        adBlocks: blocks.map((block, index) => ({
          ...block,
          adSkipTimeUTC: iso(600 * (index + 1) + 15),
        })),
        gracePeriodInSeconds: 5,
      };
    case 3:
      return { success: true, adSkipPolicy: 'NOT_SKIPPABLE', adBlocks: [] };
    case 4:
      return { success: true, adSkipPolicy: 'NOT_SKIPPABLE' };
    // What is left is remainder 5, the hours 5, 11, 17 and 23.
    default:
      return { success: false, adSkipPolicy: 'NOT_SKIPPABLE' };
  }
}
