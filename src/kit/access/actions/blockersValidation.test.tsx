/*
 * Runs the blockers check against two mocked services and compares both its result and the dialog
 * on the screen with what each situation calls for. `check` prepares the mocks, renders the
 * providers with `PayTv` and `Reader` inside, and then calls `handleBlockersCheck`. `Reader` hands
 * the hook's return value out through the shared variable `validation`, so a test may use that
 * variable directly only after something has been rendered. The first cases run without the pay-TV
 * feature; the last group switches it on, which sends the check down another path.
 */
import '@/platform/testing';
import { act, render, screen } from '@testing-library/react-native';
import { EntitlementsProvider, PurchaseDataProvider } from '../../clients/dataClients';
import { deafultAuthState } from '../../constants/primetime';
import type { Asset } from '../../guards/asset';
import type { BlockItem } from '../../guards/blockItem';
import type { User } from '../../guards/user';
import { setCrashReporter } from '../../runtime/reportFailure';
import type { Features } from '../../settings/AppSettingsData';
import { KitHost } from '../../testing/KitHost';
import {
  AdobePrimetimeContext,
  type AuthorizationResult,
  useAdobePrimetime,
} from '../payTv/adobePrimetimeContext';
import {
  type BlockerOverrides,
  type BlockersCheck,
  useAssetBlockersValidation,
} from './useAssetBlockersValidation';

/**
 * The edition `hd` comes back in the expectation on `fetchIsAssetPurchased`, which takes it as the
 * second argument.
 */
const FILM = { id: 'film', type: 'movie', editionId: 'hd' } as Asset;
/**
 * Shares id, type and edition with `FILM`, so a different outcome can come only from `isTrailer`.
 */
const TRAILER = { ...FILM, isTrailer: true } as Asset;
const USER = { id: 7 };
const GUESTS = { guestMode: { allowWatchContent: true } } as Features;

const purchases = { fetchIsAssetPurchased: jest.fn() };
const entitlements = { checkForBlocker: jest.fn() };
// Forgets the calls but keeps the resolved values, which `check` sets anew anyway. Without it, the
// expectations that a mock was not called would see the calls of earlier cases.
beforeEach(() => jest.clearAllMocks());

/**
 * Assigned anew at each render of `Reader`, so a call through it uses the user, features and
 * dialogs of the latest tree.
 */
let validation: ReturnType<typeof useAssetBlockersValidation>;

function Reader({ overrides }: { overrides?: BlockerOverrides }) {
  validation = useAssetBlockersValidation(overrides);
  return null;
}

interface Situation {
  user?: User | null;
  features?: Features;
  isPurchased?: boolean;
  reason?: string;
  authenticated?: 0 | 1;
  authorization?: AuthorizationResult;
  overrides?: BlockerOverrides;
}

/**
 * Replaces two fields of the surrounding pay-TV context and leaves the rest as it is. When a
 * situation names no `authorization`, the context's own `checkAuthorization` answers; the case
 * "refused without a reason" depends on that.
 */
function PayTv({ authenticated = 0, authorization, ...rest }: Situation) {
  const value = useAdobePrimetime();
  const checkAuthorization = async () => authorization ?? value.checkAuthorization(FILM);
  const authState = { ...deafultAuthState, authenticated };
  return (
    <AdobePrimetimeContext value={{ ...value, authState, checkAuthorization }}>
      <Reader overrides={rest.overrides} />
    </AdobePrimetimeContext>
  );
}

/**
 * A situation left empty means a guest who has bought nothing and an entitlement service that
 * objects to nothing. `inputs` is spread last, so it can replace `FILM` or add callbacks.
 */
async function check(situation: Situation, inputs?: Partial<BlockersCheck>) {
  const { user = null, features, isPurchased = false, reason } = situation;
  const blocker = reason ? ({ reason, message: `About ${reason}` } as BlockItem) : undefined;
  purchases.fetchIsAssetPurchased.mockResolvedValue({ isPurchased });
  entitlements.checkForBlocker.mockResolvedValue({ blocker });
  render(
    <KitHost user={user} features={features}>
      <PurchaseDataProvider client={purchases}>
        <EntitlementsProvider client={entitlements}>
          <PayTv {...situation} />
        </EntitlementsProvider>
      </PurchaseDataProvider>
    </KitHost>,
  );
  // `act` waits for the check and for the state changes of a dialog it opens, so `readDialog` can
  // be called right after the await.
  return act(() => validation.handleBlockersCheck({ asset: FILM, ...inputs }));
}

/**
 * Gives undefined when no dialog is open, so one comparison covers both a title and its absence.
 */
const readDialog = () => screen.queryByTestId('blocked_modal_title')?.props.children;

// The last column holds the dialog's title, and undefined there also stands for no block. For
// example, the first row yields the blockers GEO and AUTHENTICATION together, and the region wins
// because it is looked for first. In the last row the missing purchase is found, but without
// `handlePurchase` it blocks nothing.
test.each<[string, Situation, Asset, string | undefined]>([
  ['region comes before sign-in', { reason: 'GEO' }, FILM, 'Unavailable in your location'],
  ['a guest has to sign in', {}, FILM, 'Sign in'],
  ['a guest has to sign in for what was bought, too', { isPurchased: true }, FILM, 'Sign in'],
  ['a trailer needs no sign-in', {}, TRAILER, undefined],
  ['where guests may watch, they have to buy', { features: GUESTS }, FILM, 'Sign in'],
  ['what a guest has bought', { features: GUESTS, isPurchased: true }, FILM, undefined],
  ['a subscription is missing', { user: USER, reason: 'SUBSCRIPTION' }, FILM, 'SUBSCRIPTION'],
  ['a provider is missing', { user: USER, reason: 'MVPD' }, FILM, 'MVPD'],
  ['an age limit is the business of the PIN', { user: USER, reason: 'AGE' }, FILM, undefined],
  ['nobody sells it', { user: USER }, FILM, undefined],
])('%s', async (_name, situation, asset, title) => {
  const result = await check(situation, { asset });
  expect(result).toEqual({ hasBlocker: title !== undefined });
  expect(readDialog()).toBe(title);
  // Holds in each row, even where the purchase doesn't change the outcome, because both services
  // are asked side by side before any reason is weighed.
  expect(purchases.fetchIsAssetPurchased).toHaveBeenCalledWith(asset, 'hd');
});

test('a purchase is offered only when nothing else is in the way', async () => {
  const handlePurchase = jest.fn();
  // The viewer lacks the purchase as well, so the list holds SUBSCRIPTION and REQUIRES_PURCHASE;
  // the subscription is told and the callback stays untouched.
  await check({ user: USER, reason: 'SUBSCRIPTION' }, { handlePurchase });
  expect(handlePurchase).not.toHaveBeenCalled();
  // Renders a second tree with no entitlement blocker, which leaves the purchase as the only
  // reason. Calling `handlePurchase` still counts as a block.
  await expect(check({ user: USER }, { handlePurchase })).resolves.toEqual({ hasBlocker: true });
  expect(handlePurchase.mock.calls).toEqual([[FILM]]);
});

test("a caller's own way to tell replaces the dialog", async () => {
  const onGeoBlockOverride = jest.fn();
  await check({ reason: 'GEO', overrides: { onGeoBlockOverride } });
  // The override receives the entitlement service's whole record, where the built-in dialog shows
  // a translated text instead.
  expect(onGeoBlockOverride).toHaveBeenCalledWith({ reason: 'GEO', message: 'About GEO' });
  expect(readDialog()).toBeUndefined();
});

test('a check that fails is told, reported and counts as a block', async () => {
  const recordError = jest.fn();
  setCrashReporter({ recordError });
  // Needed only to render the tree and fill `validation`. The rejection has to be set afterwards,
  // since `check` itself gives the mock a resolved value.
  await check({});
  const failure = new Error('offline');
  purchases.fetchIsAssetPurchased.mockRejectedValue(failure);
  const result = await act(() => validation.handleBlockersCheck({ asset: FILM }));
  expect(result).toEqual({ hasBlocker: true });
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  expect(recordError.mock.calls).toEqual([[failure]]);
  // The reporter is set outside the rendered tree, so it has to be taken away by hand or later
  // tests would report to this mock.
  setCrashReporter(undefined);
});

test('a viewer who has gone on sees no dialog', async () => {
  // Only the telling is dropped; the result still says that the asset is blocked.
  const result = await check({ reason: 'GEO' }, { isStillWanted: () => false });
  expect(result).toEqual({ hasBlocker: true });
  expect(readDialog()).toBeUndefined();
});

describe('with a pay-TV provider', () => {
  const features = { adobePrimetime: { enabled: true } } as Features;
  // With `login` a sign-in at the provider is enough, while `full` also asks for an authorization
  // of the asset.
  const protect = (level: string) =>
    ({ ...FILM, externalAuthDetails: { primetime: { isProtected: true, level } } }) as Asset;
  // The code of a refusal is the message for the viewer, so the same text is expected as
  // `MVPCustomMessage`.
  const REFUSED = { status: 'FAILURE', code: 'Z100: not yours' } as const;
  const GRANTED = { status: 'SUCCESS', code: 'token' } as const;
  const GONE = 'The item is not available anymore. We’re sorry.';
  const BLOCKED = 'This content is blocked';

  test.each<[string, Situation, Asset, object, string | undefined]>([
    ['unprotected', {}, FILM, { hasBlocker: false }, undefined],
    ['without a sign-in', {}, protect('login'), { hasBlocker: true }, 'Sign in'],
    ['signed in', { authenticated: 1 }, protect('login'), { hasBlocker: false }, undefined],
    [
      'refused',
      { authenticated: 1, authorization: REFUSED },
      protect('full'),
      { hasBlocker: true, MVPCustomMessage: REFUSED.code },
      BLOCKED,
    ],
    [
      'refused without a reason',
      { authenticated: 1 },
      protect('full'),
      { hasBlocker: true, MVPCustomMessage: GONE },
      BLOCKED,
    ],
    [
      'granted',
      { authenticated: 1, authorization: GRANTED },
      protect('full'),
      { hasBlocker: false },
      undefined,
    ],
  ])('%s', async (_name, situation, asset, expected, title) => {
    const result = await check({ ...situation, features }, { asset });
    expect(result).toEqual(expected);
    expect(readDialog()).toBe(title);
    // Shows that the pay-TV path stands in place of the entitlement path and isn't added to it.
    expect(entitlements.checkForBlocker).not.toHaveBeenCalled();
  });

  test('the dialogs can be left to the caller', async () => {
    // The viewer isn't signed in at the provider, so the check ends before any authorization and
    // the result carries no message, although the level is `full`.
    const result = await check(
      { features },
      { asset: protect('full'), openAPTModalOnBlock: false },
    );
    expect(result).toEqual({ hasBlocker: true });
    expect(readDialog()).toBeUndefined();
  });
});
