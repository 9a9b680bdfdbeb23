import { t } from '@/base/translations';
import { AllMenus } from '@/models/cms/allMenus';
import { Page } from '@/models/cms/page';
import { Playlist, type PlaylistAnswer, type PlaylistCaches } from '@/models/cms/playlist';
import type { PlaylistType } from '@/models/cms/playlistType';
import { createErrorResponse } from '@/models/failures/connectorError';
import type { CmsMenu, CorvaneAppConfig, PageRow, WelcomeScreen } from '@/models/records/cms';
import type { ConnectorSession } from '@/models/records/session';
import { requestTimes } from '../../request/constants';
import { fetchData } from '../../request/fetchData';
import { fetchWithTimeout } from '../../request/fetchWithTimeout';
import { DataCache } from '../../utils/dataCache';
import type { HomeFetch } from '../homeFetch';
import { filterMenus, filterRows, isPartnerEntry, isPartnerRow } from './packageFilter';
import { addLanguageParam, isAbsoluteUrl, replaceTags } from './playlistUrl';

/** The app has its own copy of the documents, so a viewer need not wait long for a CMS that is down. */
const DOCUMENT_RETRY_DELAY = 1000;
const DOCUMENT_TIMEOUT = 10_000;

/** The parts of the connector that resolving a row needs. */
interface MenusConnector extends PlaylistCaches {
  readonly session: ConnectorSession;
  readonly home: HomeFetch;
}

/** Time window of a row; it is checked, the row's address itself says what to fetch. */
export interface PlaylistParams {
  fromMs?: number;
  toMs?: number;
}

/** The documents of the CMS, and the rows of its pages filled by the middleware. */
export class MenusFetch {
  readonly connector: MenusConnector;
  readonly session: ConnectorSession;
  readonly home: HomeFetch;
  readonly cache = new DataCache<Playlist>((playlist) => playlist.getId());

  constructor(connector: MenusConnector) {
    this.connector = connector;
    this.session = connector.session;
    this.home = connector.home;
  }

  fetchConfig(): Promise<CorvaneAppConfig> {
    return this.fetchDocument('/configurations/application');
  }

  /** Of all kinds of devices and for every user. */
  fetchMenus(): Promise<CmsMenu[]> {
    return this.fetchDocument('/menus');
  }

  async fetchAllMenus(label?: string, documents = this.fetchMenus()): Promise<AllMenus> {
    return new AllMenus(await this.filterMenusByPackages(await documents), label);
  }

  fetchMenu(id: string): Promise<CmsMenu> {
    return this.fetchDocument(`/menus/${encodeURIComponent(id)}`);
  }

  async fetchPage(id: string): Promise<Page> {
    const rows = await this.fetchDocument<PageRow[]>(`/pages/${encodeURIComponent(id)}`);
    return new Page(await this.filterPageByPackages(rows), id);
  }

  fetchWelcomeScreen(id: string): Promise<WelcomeScreen> {
    return this.fetchDocument(`/welcome-screens/${encodeURIComponent(id)}`);
  }

  async fetchPlaylistByItem(row: PageRow, params?: PlaylistParams): Promise<Playlist> {
    const playlist = new Playlist(row, this.session.locale);
    await this.refreshPlaylistItems(playlist, params);
    if (playlist.getId()) this.cache.addItem(playlist);
    return playlist;
  }

  async refreshPlaylistItems(playlist: Playlist, params?: PlaylistParams): Promise<void> {
    const url = this.getEndpointURL(playlist.getURL(), playlist.getPlaylistType(), params);
    // A row may name any host; the request functions keep the token for the middleware.
    const answer = await fetchData<PlaylistAnswer>(this.session, url);
    playlist.setResponse(answer, this.connector);
  }

  getEndpointURL(url: string, type: PlaylistType, params?: PlaylistParams): string {
    if (!this.checkParams(type, params)) {
      throw new Error(`fetchPlaylist error: incorrect params for ${type} playlist`);
    }
    const prefix = isAbsoluteUrl(url) ? '' : `${this.session.config.tolva?.baseUrl ?? ''}/`;
    const expanded = type.includes('prime') ? replaceTags(url) : url;
    return addLanguageParam(`${prefix}${expanded}`, this.session.getLanguageString());
  }

  checkParams(type: PlaylistType, params?: PlaylistParams): boolean {
    return type !== 'tv' || Boolean(params?.fromMs && params.toMs);
  }

  async fetchCorvaneData<T>(url: string): Promise<T> {
    const request = { headers: this.session.getCorvaneHeaders() };
    const retryDelay = Math.min(requestTimes.retryDelay, DOCUMENT_RETRY_DELAY);
    const timeout = Math.min(requestTimes.timeout, DOCUMENT_TIMEOUT);
    const answer = await fetchWithTimeout(url, request, timeout, false, retryDelay);
    // An error page may be JSON as well, but it is no document.
    if (!answer.ok) {
      const reason = answer.statusText || t('ERROR.UNKNOWN');
      throw createErrorResponse(answer.status, '', answer.url, reason);
    }
    return (await answer.json()) as T;
  }

  async filterMenusByPackages(menus: readonly CmsMenu[]): Promise<CmsMenu[]> {
    const needsPackages =
      this.session.isLoggedIn() && menus.some(({ items }) => items.some(isPartnerEntry));
    return filterMenus(menus, needsPackages ? await this.fetchPlatforms() : []);
  }

  async filterPageByPackages(rows: readonly PageRow[]): Promise<PageRow[]> {
    return filterRows(rows, rows.some(isPartnerRow) ? await this.fetchPlatforms() : []);
  }

  private fetchDocument<T>(path: string): Promise<T> {
    return this.fetchCorvaneData<T>(this.session.buildCorvaneUrl(path));
  }

  /** Platforms of the user's packages. Without an answer the partners' entries stay hidden. */
  private async fetchPlatforms(): Promise<string[]> {
    try {
      const { packages } = await this.home.getMySubscriptions();
      return packages.map(({ platform }) => platform);
    } catch {
      return [];
    }
  }
}
