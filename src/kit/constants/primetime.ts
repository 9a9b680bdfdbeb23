// Adobe Primetime signs viewers in with their pay-TV provider. Its software development kit fixes
// these names and values.

export const ACCESS_ENABLER_STATUS = { SUCCESS: 1, ERROR: 0 } as const;

/**
 * The texts that `PrimetimeAuthState.authCode` carries. States are told apart by the whole text,
 * so rewording one breaks the match.
 */
export const ACCESS_ENABLER_AUTH_CODE = {
  USER_AUTHENTICATED: 'User Authenticated',
  USER_NOT_AUTHENTICATED: 'User Not Authenticated Error',
  GENERIC_AUTHENTICATION_ERROR: 'Generic Authentication Error',
  AUTHENTICATION_UNINITIALIZED: 'Authentication Uninitialized',
  LOGOUT_SUCCESS: 'Logout',
} as const;

/**
 * Used by the sign-in addresses, `BASE_SP_PATH` and `SP_URL_PATH_SERVICES`, which therefore change
 * together. It has no slash of its own; the templates put one in front.
 */
const SERVICE_PATH = 'adobe-services';
/**
 * Bare host names, because they are needed in two forms: `ACCESS_ENABLER_CONSTANTS` takes them as
 * they are, while `CORVANE_SERVICE_PROVIDERS` adds the scheme and a closing slash.
 */
const API_HOSTS = {
  STAGING: 'api.auth-staging.adobe.com',
  PRODUCTION: 'api.auth.adobe.com',
} as const;

/** Where the native part signs in. It adds the scheme itself. */
export const SERVICE_PROVIDERS = {
  BASE_SP_URL_STAGING: `sp.auth-staging.adobe.com/${SERVICE_PATH}`,
  BASE_SP_URL_PRODUCTION: `sp.auth.adobe.com/${SERVICE_PATH}`,
} as const;

/** The addresses between which the CMS may choose. */
export const CORVANE_SERVICE_PROVIDERS = {
  BASE_SP_URL_STAGING: `https://${API_HOSTS.STAGING}/`,
  BASE_SP_URL_PRODUCTION: `https://${API_HOSTS.PRODUCTION}/`,
} as const;

/**
 * Paths that begin with a slash fit directly behind a bare host such as `API_PRODUCTION`; behind
 * an address of `CORVANE_SERVICE_PROVIDERS`, which ends in a slash, they would give a double one.
 * Numbers are unique only within their prefix: `METADATA_AUTHENTICATION` and
 * `TRACKING_AUTHENTICATION` are both 0.
 */
export const ACCESS_ENABLER_CONSTANTS = {
  BASE_SP_PATH: SERVICE_PATH,
  API_PRODUCTION: API_HOSTS.PRODUCTION,
  API_STAGING: API_HOSTS.STAGING,
  SP_URL_DOMAIN_NAME: 'adobe.com',
  SP_URL_PATH_ERRORS: '/errors',
  SP_URL_PATH_SERVICES: `/${SERVICE_PATH}`,
  SP_URL_PATH_SET_REQUESTOR: '/config/',
  SP_URL_PATH_GET_AUTHENTICATION: '/authenticate/saml',
  SP_URL_PATH_GET_AUTHENTICATION_TOKEN: '/sessionDevice',
  SP_URL_PATH_GET_AUTHORIZATION_TOKEN: '/authorizeDevice',
  SP_URL_PATH_GET_SHORT_MEDIA_TOKEN: '/deviceShortAuthorize',
  SP_URL_PATH_LOGOUT: '/logout',
  SP_URL_PATH_GET_DEVICEID_METADATA: '/getMetadataDevice',
  SP_URL_PATH_GET_ENCRYPTED_USER_METADATA: '/usermetadata',
  SP_URL_IDENTIFIER_PASSIVE_AUTHN: '/completePassiveAuthentication,',
  SP_URL_PATH_CHECK_PREAUTHZ_RESOURCES: '/preauthorize',
  SP_URL_PATH_TOKEN_EXCHANGE: '/tokens',
  SP_URL_NEWPATH_VERIFICATION_CODE: '/sso/partners/Apple/providers/',

  CLIENTLESS_POLL_TIMER_INTERVAL: 10,
  CLIENTLESS_REGCODE_TTL: 1800,
  HTTP_RETRY_LIMIT: 1,
  CUSTOM_SCHEME_PREFIX: 'adbe.',
  ADOBEPASS_REDIRECT_SCHEME: 'adobepass://',
  ADOBEPASS_REDIRECT_URL: 'ios.app',

  HANDLED_USER_NOT_AUTHORIZED_ERROR: 'Handled User Not Authorized Error',
  USER_NOT_AUTHORIZED_ERROR: 'User Not Authorized Error',
  PROVIDER_NOT_SELECTED_ERROR: 'Provider Not Selected Error',
  GENERIC_AUTHENTICATION_ERROR: ACCESS_ENABLER_AUTH_CODE.GENERIC_AUTHENTICATION_ERROR,
  GENERIC_AUTHORIZATION_ERROR: 'Generic Authorization Error',
  SERVER_API_TOO_OLD: 'API Version too old. Please up,date your application.',

  METADATA_AUTHENTICATION: 0,
  METADATA_AUTHORIZATION: 1,
  METADATA_DEVICE_ID: 2,
  METADATA_USER_META: 3,
  METADATA_KEY_INVALID: 255,
  METADATA_OPCODE_KEY: 'opCode',
  METADATA_RESOURCE_ID_KEY: 'resource_id',
  METADATA_USER_META_KEY: 'user_metadata_name',
  TRACKING_AUTHENTICATION: 0,
  TRACKING_AUTHORIZATION: 1,
  TRACKING_MVPD_SELECTION: 2,
  TRACKING_NONE: 'None',
  TRACKING_YES: 'YES',
  TRACKING_NO: 'NO',

  OPTION_PROFILE: 'applicationProfile',
  OPTION_VISITOR_ID: 'visitorID',
  OPTION_AD_ID: 'adID',
  OPTION_DEVICE_INFO: 'device_info',
  OPTION_HANDLE_SVC: 'handleSVC',
} as const;

/**
 * Keeps results apart from work in progress. `ERROR` is also the starting value of both results,
 * so 0 alone doesn't tell a failure from a step not yet taken; `authCode` has to be read with it.
 */
export interface PrimetimeAuthState {
  /**
   * Holds 1 or 0 and not a boolean, so compare it with `ACCESS_ENABLER_STATUS`.
   */
  initialised: (typeof ACCESS_ENABLER_STATUS)[keyof typeof ACCESS_ENABLER_STATUS];
  authenticated: (typeof ACCESS_ENABLER_STATUS)[keyof typeof ACCESS_ENABLER_STATUS];
  authenticating: boolean;
  initialising: boolean;
  /** One of `ACCESS_ENABLER_AUTH_CODE`; any other text counts as the generic error. */
  authCode: string;
}

/**
 * One object shared by whoever imports it, and `Readonly` guards it only at compile time. Derive a
 * new state by copying, as in `{ ...deafultAuthState, authenticating: true }`.
 */
export const deafultAuthState: Readonly<PrimetimeAuthState> = {
  initialised: ACCESS_ENABLER_STATUS.ERROR,
  authenticated: ACCESS_ENABLER_STATUS.ERROR,
  authenticating: false,
  initialising: false,
  authCode: ACCESS_ENABLER_AUTH_CODE.AUTHENTICATION_UNINITIALIZED,
};

/** What the sign-in with a provider shows. */
export const RENDER_STATE = {
  ERROR: 'ERROR',
  AUTHENTICATED: 'AUTHENTICATED',
  SHOW_LANDING_SCREEN: 'SHOW_LANDING_SCREEN',
  SHOW_MVPD_CONTENT: 'SHOW_MVPD_CONTENT',
  LOADING: 'LOADING',
} as const;

/** An asset needs a sign-in with the provider, or a check of its own on top. */
export const AUTHORIZATION_PROTECTION_LEVEL = { LOGIN: 'login', FULL: 'full' } as const;

/**
 * Texts, unlike the 1 and 0 of `ACCESS_ENABLER_STATUS`: `'FAILURE'` is truthy, so a bare truth
 * test can't tell the two apart.
 */
export const AUTHORIZATION_STATUS = { SUCCESS: 'SUCCESS', FAILURE: 'FAILURE' } as const;
