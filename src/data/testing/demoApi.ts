import type { ConnectorError } from '@/models/failures/connectorError';
import type { ConnectorConfig } from '@/models/records/config';
import { type DemoProcess, startDemo } from '../../../scripts/demoProcess';
import { Api } from '../api/api';

export interface RecordedRequest {
  service: 'ads' | 'cms' | 'devices' | 'logs' | 'middleware';
  method: string;
  path: string;
  query: Record<string, string | string[]>;
  headers: Record<string, string | undefined>;
  body: unknown;
}

/** What the back end does with a request in place of, or before, its normal answer. */
export interface DemoRule {
  path: string;
  method?: string;
  times?: number;
  delayMs?: number;
  status?: number;
  body?: unknown;
  errorCode?: string;
  errorMessage?: string;
  drop?: boolean;
}

type DemoSize = 'tiny' | 'default' | 'large';

export const DEVICE = {
  dsid: 'test-device',
  deviceName: 'Test phone',
  deviceType: 'OTT_ANDROID',
  osVersion: '14',
  appVersion: '4.0.9',
  language: 'EN',
};

/** For what hangs: a busy machine may hold the demo back end up for many seconds. Ends before the test does. */
const ANSWER_LIMIT = 50_000;

/** Short waits between tries, so that lost connections cost a test no time. */
export const makeDemoConfig = (
  url: string,
  extras: ConnectorConfig['extras'] = {},
): ConnectorConfig => ({
  tolva: { baseUrl: `${url}/middleware` },
  corvane: {
    baseUrl: `${url}/cms`,
    serviceId: '2b9f3f2e-6f0e-4a52-9a5b-0c6d4f1e7a10',
    applicationId: '7c1d8a54-3e2b-4f69-8d0a-5b9e6c2f4d21',
  },
  adSkipping: { baseUrl: `${url}/ads/` },
  extras: { maxTimeOut: ANSWER_LIMIT, retryDelay: 5, tokenRetryDelay: 5, ...extras },
});

/** A demo back end with what tests need to steer it and to see what the client asked for. */
export class DemoBackEnd {
  private launched: DemoProcess | undefined;

  static async start(size?: DemoSize): Promise<DemoBackEnd> {
    const demo = new DemoBackEnd();
    await demo.launch(size);
    return demo;
  }

  async launch(size?: DemoSize): Promise<void> {
    this.launched = await startDemo({ size });
  }

  get url(): string {
    return this.process.url;
  }

  /** A client of its own, without a session; what it reports comes into `errors`. */
  makeApi(extras?: ConnectorConfig['extras']): { api: Api; errors: ConnectorError[] } {
    const errors: ConnectorError[] = [];
    return {
      api: new Api((error) => errors.push(error), makeDemoConfig(this.url, extras)),
      errors,
    };
  }

  addRule(rule: DemoRule): Promise<unknown> {
    return this.process.control('POST', 'rules', rule);
  }

  setClock(now: number | null): Promise<unknown> {
    return this.process.control('POST', 'clock', { now });
  }

  async getRequests(path?: string): Promise<RecordedRequest[]> {
    const requests = (await this.process.control('GET', 'requests')) as RecordedRequest[];
    return path ? requests.filter((request) => request.path === path) : requests;
  }

  async countRequests(path: string): Promise<number> {
    return (await this.getRequests(path)).length;
  }

  async getQueries(path: string): Promise<RecordedRequest['query'][]> {
    return (await this.getRequests(path)).map(({ query }) => query);
  }

  async forgetRequests(): Promise<void> {
    await this.process.control('DELETE', 'requests');
  }

  async reset(): Promise<void> {
    await this.process.control('POST', 'reset', {});
  }

  async stop(): Promise<void> {
    await this.launched?.stop();
  }

  private get process(): DemoProcess {
    if (!this.launched) throw new Error('The demo back end has not been started');
    return this.launched;
  }
}

export async function signIn(api: Api, account = 'viewer'): Promise<void> {
  await api.init(DEVICE);
  await api.corvaneConnector.auth.login({ loginOrNickname: account, password: `${account}-pass` });
}
