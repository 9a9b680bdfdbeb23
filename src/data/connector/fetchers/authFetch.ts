/*
 * Turns account actions into middleware requests, most of them a single call to the inherited get
 * or post. Signing in and out also rewrites the session: an identity change is opened before the
 * request, and the tokens in the answer are saved under it. PIN and password changes pass through
 * a SecretChange, which gets the request and a check of whether the new secret is already in
 * force, so a change whose answer was lost can still be recognised. The two QR steps go to an
 * address given by the caller and leave the session alone.
 */
import { localeToLanguage } from '@/base/translations/locales';
import type {
  ConsentChoices,
  ConsentsDefinition,
  Credentials,
  ManageSubscriptionAnswer,
  NativeConsentsResponse,
  NativeConsentsSaved,
  ParentalLocking,
  ParentalLockingAnswer,
  PartnerConsentsDefinition,
  ProfileChange,
  SubscriptionAnswer,
} from '@/models/records/account';
import type { MiddlewareAnswer } from '@/models/records/home';
import type { TokenAnswer } from '@/models/records/session';
import { fetchData } from '../request/fetchData';
import { fetchWithUrlEncodeParams } from '../request/urlEncodedRequest';
import { UNINDENTIFIED_CLIENT_ID } from '../session/constants';
import { MiddlewareFetcher } from './middlewareFetcher';
import { SecretChange } from './secretChange';

/** The only kind of PIN that can be reset. */
type PinType = 'PARENTAL';

/** Sign-in and sign-out, password, PIN, parental locking, profile, subscription and consents. */
export class AuthFetch extends MiddlewareFetcher {
  /**
   * One instance for each kind of secret, living as long as this object, so a PIN change and a
   * password change do not share state.
   */
  private readonly pinChange = new SecretChange();
  private readonly passwordChange = new SecretChange();

  async login(credentials: Credentials): Promise<TokenAnswer> {
    // Opened before the request goes out and handed to saveTokens with the answer, so the tokens
    // belong to this sign-in and not to a change begun in the meantime.
    const change = this.session.startIdentityChange();
    const answer = await this.post<TokenAnswer>('/v2/auth/login', undefined, credentials);
    this.session.saveTokens(answer, change);
    // Not reached when the sign-in is refused: post rejects first, and the tokens of the session
    // are not replaced either.
    this.session.setAccessTokenData(answer.token.accessToken);
    return answer;
  }

  async logout(): Promise<TokenAnswer> {
    const change = this.session.startIdentityChange();
    const answer = await this.post<TokenAnswer>('/v2/auth/logout');
    // Signing out is answered with tokens too, and they are saved the same way as those of a
    // sign-in.
    this.session.saveTokens(answer, change);
    this.session.clientId = UNINDENTIFIED_CLIENT_ID;
    return answer;
  }

  /** Has a code sent to the customer; the next two take it. */
  resetPassword(params: { loginOrNickname: string }): Promise<MiddlewareAnswer> {
    return this.post('/auth/password-reset-requests', { ...params });
  }

  validateResetPasswordCode(params: {
    loginOrNickname: string;
    code: string;
  }): Promise<MiddlewareAnswer> {
    return this.post('/auth/password-recovery-code-validation', { ...params });
  }

  /**
   * Needs the name and the code once more, besides the new password; the old password plays no
   * part.
   */
  resetNewPassword(params: {
    loginOrNickname: string;
    code: string;
    password: string;
  }): Promise<MiddlewareAnswer> {
    return this.post('/v2/auth/reset-password', undefined, params);
  }

  /**
   * Shares the path of setProfile, so a change with a new password gets the same handling of a
   * lost answer.
   */
  setPassword(change: ProfileChange): Promise<MiddlewareAnswer> {
    return this.setProfile(change);
  }

  setParentalPin(params: { oldPin: string; newPin: string }): Promise<MiddlewareAnswer> {
    // The second function asks whether the new PIN already holds. If the answer to a change from
    // 1234 to 1111 is lost, checking 1111 gives true and the change counts as made.
    return this.pinChange.make(
      () => this.get('/auth/setParentalPin', { ...params }),
      async () => Boolean(await this.checkParentalPin({ pin: params.newPin })),
    );
  }

  /** A wrong PIN is a successful answer that holds false. */
  async checkParentalPin(params: { pin: string }): Promise<boolean | undefined> {
    const answer = await this.post<{ data?: boolean }>('/auth/parental-pin/validation', {
      ...params,
    });
    // Undefined when the answer has no data; setParentalPin reads that as "not in force".
    return answer.data;
  }

  /** Has a code sent to the customer; the next two take it. */
  requestPinReset(params: { type: PinType }): Promise<MiddlewareAnswer> {
    return this.post('/auth/pin-reset-requests', { ...params });
  }

  checkPinResetCode(params: { type: PinType; code: string }): Promise<MiddlewareAnswer> {
    return this.post('/auth/pin-recovery-code-validation', { ...params });
  }

  /**
   * Asks for no old PIN, the code stands in for it, and so it does not go through pinChange.
   */
  resetPin(params: { type: PinType; code: string; newPin: string }): Promise<MiddlewareAnswer> {
    return this.post('/auth/reset-pin', { ...params });
  }

  getParentalLocking(): Promise<ParentalLockingAnswer> {
    return this.get('/v2/auth/parental-locking');
  }

  setParentalLocking(settings: ParentalLocking): Promise<MiddlewareAnswer> {
    return this.post('/v2/auth/parental-locking', { ...settings });
  }

  setProfile(change: ProfileChange): Promise<MiddlewareAnswer> {
    const send = (body: ProfileChange): Promise<MiddlewareAnswer> =>
      this.post('/v2/auth/profile', undefined, body);
    // The presence of the key decides, not its value: { nickname: 'someone' } is sent directly,
    // while a change with newPassword needs the check below.
    if (!('newPassword' in change)) return send(change);
    const { newPassword } = change;
    // The check counts any answer as a yes, so a password that is not in force has to show itself
    // as a rejection, unlike a wrong PIN.
    return this.passwordChange.make(
      () => send(change),
      // Signing in to find out would replace the session. This changes nothing, and only with the right one.
      async () => Boolean(await send({ oldPassword: newPassword, newPassword })),
    );
  }

  userRegistration(registration: object): Promise<MiddlewareAnswer> {
    return this.post('/auth/prepaid-users/registration', undefined, registration);
  }

  manageSubscriptions(): Promise<ManageSubscriptionAnswer> {
    return this.post('/auth/prepaid-users/manage-subscription');
  }

  getSubscriptionInfo(): Promise<SubscriptionAnswer> {
    const url = this.session.buildTolvaUrl('/auth/prepaid-users/my-account');
    // A GET with the headers otherwise meant for posts, hence put together here and not through
    // get.
    return fetchData(this.session, url, undefined, 'GET', this.session.getPostHeaders());
  }

  /**
   * The default locale is read at each call, so a language changed in the session counts from the
   * next request on.
   */
  getConsentsDefinition(
    platform: string,
    locale: string = this.session.locale,
  ): Promise<ConsentsDefinition> {
    return this.get('/auth/template-consents', { platform, language: localeToLanguage(locale) });
  }

  getPartnerConsentsDefinition(
    partner: string,
    locale: string = this.session.locale,
  ): Promise<PartnerConsentsDefinition> {
    // Encoding keeps the partner's name a single segment of the path, whatever characters it has.
    return this.get(`/v2/auth/consents/${encodeURIComponent(partner)}`, {
      language: localeToLanguage(locale),
    });
  }

  saveConsents(platform: string, choices: ConsentChoices): Promise<MiddlewareAnswer> {
    return this.post('/auth/consents', { platform }, choices);
  }

  getNativeConsents(): Promise<NativeConsentsResponse> {
    return this.get('/auth/native-consents');
  }

  postNativeConsents(choices: ConsentChoices): Promise<NativeConsentsSaved> {
    return this.post('/auth/native-consents', undefined, choices);
  }

  /** First step of a sign-in on another device: gives the code that the customer confirms there. */
  qrGetCode(baseUrl: string, clientId: string, deviceType: string): Promise<unknown> {
    return fetchWithUrlEncodeParams(`${baseUrl.trim()}/oauth/device/code`, {
      client_id: clientId,
      scope: 'NATIVE_LOGIN',
      deviceType,
    });
  }

  /**
   * Takes the device code from the answer to qrGetCode. Until the customer has confirmed, the
   * server has no token to give; this method asks once, so repeating is up to the caller.
   */
  qrGetToken(baseUrl: string, clientId: string, deviceCode: string): Promise<unknown> {
    return fetchWithUrlEncodeParams(`${baseUrl.trim()}/oauth/token`, {
      client_id: clientId,
      grant_type: 'urn:ietf:params:oauth:grant-type:device_code',
      device_code: deviceCode,
    });
  }
}
