/*
 * Opens, renews and ends sessions, where a session is data that travels inside the tokens. Init,
 * refresh, sign-in and sign-out each build or read a `Session` and finish in `answerWithToken`,
 * which looks the account up and issues a new pair of tokens. What has to be remembered about an
 * account, such as its devices, is kept with the viewer, so sign-in registers the device there
 * before it answers.
 */
import type { Backend } from '../../backend.ts';
import type { Catalogue } from '../../data/types.ts';
import { type Answer, ok, Refused } from '../../server/answer.ts';
import { Fields } from '../../server/fields.ts';
import { type LanguageCode, readLanguageCode } from '../../server/languages.ts';
import type { ApiRequest } from '../../server/request.ts';
import { deviceIdFor, recognise, register, type UsedDevice } from '../../state/devices.ts';
import type { Viewer } from '../../state/viewer.ts';
import type { Call } from '../call.ts';
import { categoryOf, type Device, makeId, readDevice } from './device.ts';
import { issueTokens, readRefreshToken, type Session } from './tokens.ts';

/** Requests that are answered whatever token they carry: they are the way to a new one. */
type OpenEndpoint = (backend: Backend, request: ApiRequest) => Answer;

export const OPEN_ENDPOINTS: Readonly<Record<string, OpenEndpoint>> = {
  'POST /v2/auth/init': openDeviceSession,
  'POST /v2/auth/tokens': refreshTokens,
};

function openDeviceSession(backend: Backend, { query }: ApiRequest): Answer {
  const device = readDevice(
    query.required('dsid'),
    query.required('deviceName'),
    query.required('deviceType'),
  );
  // This and the next call serve only to demand the parameter; the values are not used.
  query.required('osVersion');
  query.required('appVersion');
  return openSession(backend, device, readLanguageCode(query.required('language')));
}

function refreshTokens(backend: Backend, { body }: ApiRequest): Answer {
  const fields = new Fields(body);
  const session = readRefreshToken(fields.requiredText('refreshToken'));
  const { dsid, name, type } = session.device;
  // Only the name and the type can change on a refresh. The `dsid` stays, since the ids in the
  // session were made from it. Going through `readDevice` holds new texts to the same length
  // limit.
  session.device = readDevice(
    dsid,
    fields.text('deviceName') ?? name,
    fields.text('deviceType') ?? type,
  );
  return answerWithToken(backend, session);
}

export function signIn(call: Call): Answer {
  const { backend, request, session } = call;
  const fields = new Fields(request.body);
  const name = fields.requiredText('loginOrNickname');
  const password = fields.requiredText('password');
  const viewer = backend.viewers.findByName(name);
  // An unknown name leaves undefined on the left, which equals no password text, so it gets the
  // same refusal as a wrong password.
  if (viewer?.profile.password !== password) {
    throw new Refused('INVALID_CREDENTIALS', 'The login or the password is wrong');
  }
  const { login, id, suspended } = viewer.seed;
  // Comes after the password check, so a wrong password on a suspended account is still answered
  // with `INVALID_CREDENTIALS`.
  if (suspended) throw new Refused('NO_ACTIVE_ACCOUNTS', `Account ${login} is suspended`);

  const { device, language } = session;
  const deviceId = deviceIdFor(viewer, makeId(device.dsid));
  // Made from login and device together: two accounts on one device get separate client ids, and
  // the same pair gets the same id at its next sign-in.
  const clientId = makeId(`${login} ${device.dsid}`);
  const signedIn: Session = { device, account: login, deviceId, clientId, language };
  // The result is not looked at, so an account without a free place can still sign in. The refusal
  // comes at playing, where `checkDevice` registers again.
  register(viewer, toUsedDevice(signedIn));
  backend.viewers.signedIn(device.dsid);
  return answerWithToken(backend, signedIn, { 'x-consentid': `consent-${id}` });
}

export function signOut({ backend, session }: Call): Answer {
  const { device, language } = session;
  return openSession(backend, device, language);
}

/** A session without a user. */
function openSession(backend: Backend, device: Device, language: LanguageCode): Answer {
  // Without an account one number serves as both device id and client id. It depends on `dsid`
  // alone, so signing out leads back to the ids of the init request.
  const id = makeId(device.dsid);
  backend.viewers.guest(device.dsid, language);
  return answerWithToken(backend, { device, deviceId: id, clientId: id, language });
}

function answerWithToken(
  backend: Backend,
  session: Session,
  headers?: Record<string, string>,
): Answer {
  const now = backend.clock.now();
  // A refresh token carries the login but not the present state of the account, so that is looked
  // up anew. A device session has no account and goes on without a viewer, with no packages and no
  // `userInfo`.
  const viewer = session.account === undefined ? undefined : findActive(backend, session.account);
  if (viewer) recognise(viewer, toUsedDevice(session));
  const packages = findOwnPackages(backend.catalogue, viewer?.seed.packages ?? []);
  const token = issueTokens(session, viewer?.seed, packages, now);
  return ok(
    { success: true, token: viewer ? { ...token, userInfo: describeUser(viewer) } : token },
    headers,
  );
}

function findActive(backend: Backend, account: string): Viewer {
  const viewer = backend.viewers.account(account);
  if (!viewer || viewer.seed.suspended) throw new Refused('403', 'invalid refresh token');
  return viewer;
}

/**
 * The result follows the order of the catalogue, not that of `ids`. `issueTokens` hashes the
 * joined list, so two accounts with the same packages in a different order get the same `phv`.
 */
function findOwnPackages(catalogue: Catalogue, ids: readonly number[]): number[] {
  const partners = new Set(['VOYO', 'CANALPLUS']);
  return catalogue.packages
    .filter(({ id, platform }) => ids.includes(id) && !partners.has(platform))
    .map(({ id }) => id);
}

function describeUser(viewer: Viewer): object {
  const { id, login, email, accountId, platforms } = viewer.seed;
  return {
    id,
    login,
    email,
    nickname: viewer.profile.nickname,
    accountId,
    lang: viewer.languageSettings.applicationLanguage,
    platforms,
    enforceChangePassword: viewer.enforceChangePassword,
    showNativeConsentsScreen: !viewer.nativeConsentsGiven,
  };
}

export function toUsedDevice({ device, deviceId }: Session): UsedDevice {
  return { deviceId, dsid: device.dsid, name: device.name, category: categoryOf(device.type) };
}
