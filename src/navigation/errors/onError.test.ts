import { ConnectorError } from '@/models/failures/connectorError';
import { onError } from './onError';

const mockLog = jest.fn();
jest.mock('@/state/store', () => ({ logEvent: (event: unknown) => mockLog(event) }));

const failure = (errorCode: string) => new ConnectorError({ errorCode });

function setUp(initialize: () => Promise<unknown>, isSignedOut = true) {
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  const handle = onError({
    appManager: {
      clearLoginData: async () => {
        note('clear')();
        return isSignedOut;
      },
      initialize: (() => {
        note('start')();
        return initialize();
      }) as never,
    },
    setUserData: note('no user'),
    setPlayerData: note('no player'),
    startAnew: async () => note('other login')(),
    showLogin: note('login'),
    showUpdate: note('update'),
  });
  return { handle, calls };
}

beforeEach(() => mockLog.mockClear());

test('a lost session is replaced once, however many requests tell of it', async () => {
  const { handle, calls } = setUp(async () => {
    // The start's own requests are refused as well, and reported at once.
    void handle(failure('Forbidden'));
    await Promise.resolve();
  });
  await Promise.all([
    handle(failure('INVALID_TOKEN_REFRESH')),
    handle(failure('Forbidden')),
    handle(failure('Forbidden')),
  ]);
  await new Promise(setImmediate);
  expect(calls).toEqual(['clear', 'start', 'no user', 'no player', 'login']);
  expect(mockLog).toHaveBeenCalledTimes(4);
});

test('a session whose login was replaced in another tab gives way to the new one', async () => {
  const { handle, calls } = setUp(async () => {}, false);
  await handle(failure('Forbidden'));
  expect(calls).toEqual(['clear', 'other login']);
});

test('a start that fails leaves the viewer where they are until the next failure', async () => {
  const { handle, calls } = setUp(async () => {
    void handle(failure('Forbidden'));
    throw failure('Forbidden');
  });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await handle(failure('Forbidden'));
  await new Promise(setImmediate);
  expect(calls).toEqual(['clear', 'start']);
  await handle(failure('Forbidden'));
  expect(calls).toEqual(['clear', 'start', 'clear', 'start']);
});

test('a refused refresh ends the session, a demanded update does not', async () => {
  const { handle, calls } = setUp(async () => {});
  await handle(new ConnectorError({ errorCode: '403', isTokenRefresh: true }));
  expect(calls).toEqual(['clear', 'start', 'no user', 'no player', 'login']);
  calls.length = 0;
  await handle(new ConnectorError({ errorCode: '417', isTokenRefresh: true }));
  expect(calls).toEqual(['no player', 'update']);
});

test.each([
  ['NO_LOGGED', { subtype: 'navigation', error: 'notLoggedIn', context: '' }],
  ['E21', { subtype: '', error: 'E21' }],
])('%s is reported and nothing else', async (code, event) => {
  const { handle, calls } = setUp(async () => {});
  await handle(failure(code));
  expect(calls).toEqual([]);
  expect(mockLog).toHaveBeenCalledWith({ type: 'error', ...event });
});
