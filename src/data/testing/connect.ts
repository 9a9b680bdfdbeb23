import type { APIConnectorFetch } from '../connector/apiConnectorFetch';
import type { ConnectorError } from '../connector/request/connectorError';
import { type DemoBackEnd, signIn } from './demoApi';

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
