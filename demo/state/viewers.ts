import type { Clock } from '../control/clock.ts';
import type { Catalogue } from '../data/types.ts';
import type { LanguageCode } from '../server/languages.ts';
import { describeViewer } from './describeViewer.ts';
import { makeGuestSeed, makeViewer, renewSeed, type Viewer } from './viewer.ts';

/** Device ids come from outside; only the latest are remembered. */
const MAX_GUESTS = 2_000;

/** Programmes that the seeds name begin and end on the quarter, also in zones with odd offsets. */
const SEED_LIFE_MS = 15 * 60_000;

interface Guest {
  viewer: Viewer;
  /** Somebody has signed in on the device; its own state waits for the sign-out. */
  hasUser: boolean;
}

interface Kept {
  viewer: Viewer;
  period: number;
}

/** State by account, and by device for those who have not signed in. Made when first asked for. */
export class Viewers {
  private readonly catalogue: Catalogue;
  private readonly clock: Clock;
  private readonly accounts = new Map<string, Kept>();
  private readonly guests = new Map<string, Guest>();

  constructor(catalogue: Catalogue, clock: Clock) {
    this.catalogue = catalogue;
    this.clock = clock;
  }

  account(login: string): Viewer | undefined {
    const now = this.clock.now();
    const period = Math.floor(now / SEED_LIFE_MS);
    const kept = this.accounts.get(login);
    if (kept?.period === period) return kept.viewer;

    const seed = this.catalogue.account(login, now);
    if (!seed) return undefined;
    if (kept) {
      renewSeed(kept.viewer, seed);
      kept.period = period;
      return kept.viewer;
    }
    const viewer = makeViewer(seed, false);
    this.accounts.set(login, { viewer, period });
    return viewer;
  }

  /** By log-in or nickname, exactly as typed. */
  findByName(name: string): Viewer | undefined {
    return this.all().find(({ seed, profile }) => seed.login === name || profile.nickname === name);
  }

  guest(dsid: string, language: LanguageCode): Viewer {
    const known = this.guests.get(dsid);
    if (known) {
      known.hasUser = false;
      return known.viewer;
    }
    // A request without any token: there is no device to remember something for.
    if (dsid === '') return makeViewer(makeGuestSeed(language), true);
    const [oldest] = this.guests.keys();
    if (this.guests.size >= MAX_GUESTS && oldest !== undefined) this.guests.delete(oldest);
    const viewer = makeViewer(makeGuestSeed(language), true);
    this.guests.set(dsid, { viewer, hasUser: false });
    return viewer;
  }

  signedIn(dsid: string): void {
    const guest = this.guests.get(dsid);
    if (guest) guest.hasUser = true;
  }

  resetAccount(login: string): boolean {
    this.accounts.delete(login);
    return this.catalogue.accountNames.includes(login);
  }

  describe(): object {
    const now = this.clock.now();
    const describe = (viewer: Viewer) => describeViewer(viewer, this.catalogue, now);
    return {
      accounts: Object.fromEntries(
        this.all().map((viewer) => [viewer.seed.login, describe(viewer)]),
      ),
      anonymous: Object.fromEntries(
        [...this.guests]
          .filter(([, { hasUser }]) => !hasUser)
          .map(([dsid, { viewer }]) => [dsid, describe(viewer)]),
      ),
    };
  }

  private all(): Viewer[] {
    return this.catalogue.accountNames.flatMap((login) => this.account(login) ?? []);
  }
}
