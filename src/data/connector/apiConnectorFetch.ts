import type { ConnectorError } from '@/models/failures/connectorError';
import type { ConnectorConfig } from '@/models/records/config';
import { AuthFetch } from './fetchers/authFetch';
import { MenusFetch } from './fetchers/cms/menusFetch';
import { EventsFetch } from './fetchers/events/eventsFetch';
import { FaqFetch } from './fetchers/faqFetch';
import { HomeFetch } from './fetchers/homeFetch';
import { NotificationsFetch } from './fetchers/notificationsFetch';
import { SearchFetch } from './fetchers/searchFetch';
import { TVFetch } from './fetchers/tv/tvFetch';
import { VODFetch } from './fetchers/vodFetch';
import { WizardFetch } from './fetchers/wizardFetch';
import { SessionFetch } from './session/sessionFetch';

/** The one entry to the back ends: a session and one fetcher for each group of endpoints. */
export class APIConnectorFetch {
  readonly session: SessionFetch;
  readonly tv: TVFetch;
  readonly home: HomeFetch;
  readonly auth: AuthFetch;
  readonly faq: FaqFetch;
  readonly search: SearchFetch;
  readonly vod: VODFetch;
  readonly events: EventsFetch;
  readonly menus: MenusFetch;
  readonly notifications: NotificationsFetch;
  readonly wizard: WizardFetch;

  constructor(config: ConnectorConfig, onError: (error: ConnectorError) => void) {
    this.session = new SessionFetch(config, onError);
    this.tv = new TVFetch(this.session);
    this.home = new HomeFetch(this.session);
    this.auth = new AuthFetch(this.session);
    this.faq = new FaqFetch(this.session);
    this.search = new SearchFetch(this.session);
    this.vod = new VODFetch(this.session);
    this.events = new EventsFetch(this.session);
    // Takes session, home and the caches of tv and vod from the connector, so it comes after them.
    this.menus = new MenusFetch(this);
    this.notifications = new NotificationsFetch(this.session);
    this.wizard = new WizardFetch(this.session);
  }
}
