/*
 * Feeds hand-made answers through parseResponse and checks what it returns or throws. Each case
 * overrides only the parts of a plain 200 answer that matter to it. The body is text parsed on
 * demand, so an empty one fails like any unreadable JSON.
 */
import { t } from '@/base/translations';
import { SessionFetch } from '../session/sessionFetch';
import type { HttpAnswer } from './fetchWithTimeout';
import { parseResponse } from './parseResponse';

const parse = (answer: Partial<HttpAnswer>, body = '') => {
  // Without addresses the constructor already reports an error, which the empty callback swallows.
  const session = new SessionFetch({}, () => {});
  const complete: HttpAnswer = {
    ok: true,
    status: 200,
    statusText: '',
    url: 'https://tv.example/x?pin=1234',
    headers: { get: () => null },
    json: async () => JSON.parse(body),
    text: async () => body,
    ...answer,
  };
  // The identity is the session's own, so failures are reported to it; with no replay given, none
  // leads to a second request.
  return parseResponse(session, complete, { identity: session.identity });
};

test.each([
  ['', { status: 404, statusText: 'Not Found' }, 'Not Found'],
  // Phones and HTTP/2 give no status text.
  ['', { status: 404 }, t('ERROR.UNKNOWN')],
  ['null', {}, t('ERROR.UNKNOWN')],
  ['{"success":"false","errorMessage":"No"}', {}, 'No'],
  ['{"success":false,"errorCode":"X","__proto__":{"a":1},"message":5}', {}, 'X'],
])('the answer %s with %j fails with a text', async (body, answer, message) => {
  const failure = await parse(answer, body).catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(Error);
  expect(failure).toMatchObject({ message, success: false });
  // The default address carries this pin, so its query must not reach the serialized failure.
  expect(JSON.stringify(failure)).not.toContain('1234');
});

test('an ad schedule counts as a success without saying so', async () => {
  await expect(parse({}, '{"schedule":{"id":1}}')).resolves.toMatchObject({ success: true });
  await expect(parse({}, '{"id":1}')).rejects.toBeInstanceOf(Error);
});

test('the consent id of a sign-in comes from the headers', async () => {
  const headers = { get: (name: string) => (name === 'x-consentid' ? 'abc' : null) };
  await expect(parse({ headers }, '{"success":true}')).resolves.toMatchObject({ consentId: 'abc' });
});
