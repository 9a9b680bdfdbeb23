/*
 * Builds the paths of the on-demand endpoints and turns film records into models in the session's
 * locale. The platform decides which catalogue a path leads to; without one it is the operator's
 * own. Recommended films, episodes and single films are put into `cache`, from which `fetchMovie`
 * answers, while the lists of `fetchMovies` and `fetchFavourites` are handed out without being
 * stored. Series are not cached: equal requests for one are only shared through `shared`.
 */
import { SeriesModel, VODModel } from '@/models/items';
import type { Id, MovieRecord } from '@/models/records/catalogue';
import type { ListAnswer, MiddlewareAnswer } from '@/models/records/home';
import type {
  Entitlements,
  MovieAnswer,
  MoviesParams,
  PackagesAnswer,
  Playouts,
  SeriesAnswer,
  SmallscreenDeeplink,
} from '@/models/records/onDemand';
import { DataCache } from '../utils/dataCache';
import { makeElasticFilter } from '../utils/filters';
import { isInternalPlatform } from '../utils/platforms';
import { SharedRequests } from '../utils/sharedRequests';
import { MiddlewareFetcher } from './middlewareFetcher';

/**
 * Used only when no parameters are passed at all. It is not merged with the caller's, so an object
 * with just `limit` is sent without `list` and `offset`.
 */
const DEFAULT_PARAMS: MoviesParams = { list: 'all', offset: 0, limit: 25 };

/** A partner's titles lie below its name; the operator's own catalogue has no such path part. */
const catalogue = (platform?: string) =>
  !platform || isInternalPlatform(platform)
    ? '/vod'
    : `/vod/${encodeURIComponent(platform.toLowerCase())}`;

/**
 * Both parts are encoded, so a slash in an id cannot add a path step: film 'a/b' of a partner
 * 'Partner' gives '/vod/partner/movies/a%2Fb'.
 */
const moviePath = (id: Id, platform?: string) =>
  `${catalogue(platform)}/movies/${encodeURIComponent(id)}`;

/** Films, series and what partners offer. */
export class VODFetch extends MiddlewareFetcher {
  /**
   * The key is the film's id alone, without the platform, so ids have to be unique across
   * catalogues.
   */
  readonly cache = new DataCache<VODModel>((item) => String(item.getId()));
  private readonly shared = new SharedRequests();

  async fetchMovies(params: MoviesParams = DEFAULT_PARAMS): Promise<VODModel[]> {
    return this.toModels(await this.get('/vod/movies', { ...params }));
  }

  /** Partners recommend nothing. */
  async fetchRecommended(movieId?: Id, platform?: string): Promise<VODModel[]> {
    if (platform && !isInternalPlatform(platform)) return [];
    return this.keep(this.toModels(await this.get('/vod/movies/recommended', { movieId })));
  }

  async fetchMovie(movieId: Id, platform?: string, force = false): Promise<VODModel> {
    // `force` skips only the lookup; the new model is stored all the same.
    const known = force ? undefined : this.cache.findItem(movieId);
    if (known) return known;
    const { movie } = await this.get<MovieAnswer>(moviePath(movieId, platform));
    const model = new VODModel(movie, this.session.locale);
    this.cache.addItem(model);
    return model;
  }

  fetchSerie(seriesId: Id): Promise<SeriesModel> {
    // Read before the first wait, so that the model gets the locale named in the key even if the
    // session changes meanwhile.
    const { identity, locale } = this.session;
    // Identity and locale belong to the key, or a call made after a change of user or language
    // could join a request begun for the former one. The shared run covers both requests below.
    return this.shared.run(`${identity} ${locale} ${seriesId}`, async () => {
      const { serie } = await this.get<SeriesAnswer>(`/vod/series/${encodeURIComponent(seriesId)}`);
      // Asked for only after the series itself has arrived, so an unknown series costs no second
      // request.
      const { items } = await this.fetchEpisodes({ serieId: `=${seriesId}` });
      // A series without episodes still gives a model.
      return new SeriesModel(serie, items ?? [], locale);
    });
  }

  async fetchEpisodesForSeason(seasonId: Id): Promise<VODModel[]> {
    // Episodes are stored like films, so opening one with `fetchMovie` needs no further request.
    return this.keep(this.toModels(await this.fetchEpisodes({ seasonId: `=${seasonId}` })));
  }

  async fetchEpisodesForSeries(seriesId: Id): Promise<VODModel[]> {
    return this.keep(this.toModels(await this.fetchEpisodes({ serieId: `=${seriesId}` })));
  }

  fetchCategories(): Promise<MiddlewareAnswer> {
    return this.get('/vod/categories');
  }

  fetchGenres(): Promise<MiddlewareAnswer> {
    return this.get('/vod/genres');
  }

  fetchPackages(): Promise<PackagesAnswer> {
    return this.get('/vod/packages');
  }

  fetchPromos(): Promise<ListAnswer<unknown>> {
    return this.get('/vod/promos');
  }

  async fetchFavourites(): Promise<VODModel[]> {
    return this.toModels(await this.get('/vod/movies/favourites'));
  }

  setFavourite(movieId: Id): Promise<MiddlewareAnswer> {
    // No platform is passed, so favourites are set in the operator's own catalogue: film 7 gives
    // '/vod/movies/7/favourites'. Cached models are not changed.
    return this.send('POST', `${moviePath(movieId)}/favourites`);
  }

  deleteFavourite(movieId: Id): Promise<MiddlewareAnswer> {
    return this.send('DELETE', `${moviePath(movieId)}/favourites`);
  }

  getMovieEntitlements(
    platform: string,
    movieId: Id,
    packageIds: readonly Id[],
    subscriberType?: string,
  ): Promise<Entitlements> {
    return this.get(`${moviePath(movieId, platform)}/entitlements`, { packageIds, subscriberType });
  }

  getBigscreenDeeplink(platform: string, movieId: Id): Promise<MiddlewareAnswer> {
    return this.get(`${moviePath(movieId, platform)}/deeplink/big-screen`);
  }

  getSmallscreenDeeplink(platform: string, movieId: Id): Promise<SmallscreenDeeplink> {
    return this.get(`${moviePath(movieId, platform)}/deeplink/small-screen`);
  }

  getPlayouts(platform: string): Promise<Playouts> {
    return this.get(`${catalogue(platform)}/playouts`);
  }

  private fetchEpisodes(filter: Record<string, string>): Promise<ListAnswer<MovieRecord>> {
    // Episodes come from the same endpoint as films; only the filter on season or series sets them
    // apart.
    return this.get('/vod/movies', { filter: makeElasticFilter(filter) });
  }

  private toModels({ items }: ListAnswer<MovieRecord>): VODModel[] {
    // Needs `items` to be present. `fetchSerie`, which allows for a missing list, does not go
    // through here.
    return items.map((movie) => new VODModel(movie, this.session.locale));
  }

  private keep(models: VODModel[]): VODModel[] {
    // Gives back the array it received, so that it can close a chain of calls.
    this.cache.addItems(models);
    return models;
  }
}
