import type { ConnectorError } from '@/models/failures/connectorError';
import type { APIConnectorFetch } from '../connector/apiConnectorFetch';
import { DemoBackEnd, signIn } from './demoApi';

const START_TIMEOUT = 30_000;

/** One demo back end for all tests of a file, as new for each of them. */
export function provideDemo(): DemoBackEnd {
  const demo = new DemoBackEnd();
  beforeAll(() => demo.launch(), START_TIMEOUT);
  afterEach(() => demo.reset());
  afterAll(() => demo.stop());
  return demo;
}

/** The fetchers of a signed-in client; the back end remembers only what they ask for from now on. */
export async function connect(
  demo: DemoBackEnd,
  account?: string,
): Promise<APIConnectorFetch & { errors: ConnectorError[] }> {
  const { api, errors } = demo.makeApi();
  await signIn(api, account);
  await demo.forgetRequests();
  return Object.assign(api.corvaneConnector, { errors });
}
