/*
 * Works out whether something keeps the viewer from an asset and, if so, lets the viewer know.
 * `handleBlockersCheck` wraps `checkBlockers`, which asks either `findPayTvBlock` or `findBlock`,
 * depending on the pay-TV feature. Both return a block whose `tell` has not run yet, so the check
 * can first ask whether the viewer is still waiting. `fetchAssetBlockers` gives the bare list of
 * reasons without showing anything.
 */
import { useTranslation } from 'react-i18next';
import { useEntitlements, usePurchaseData } from '../../clients/dataClients';
import { useStore } from '../../clients/store/mobileStore';
import { useShouldSignIn } from '../../clients/useShouldSignIn';
import { BLOCKING_REASON_TYPES as REASON } from '../../constants/modelEnums';
import {
  ACCESS_ENABLER_STATUS,
  AUTHORIZATION_PROTECTION_LEVEL,
  AUTHORIZATION_STATUS,
} from '../../constants/primetime';
import type { Asset } from '../../guards/asset';
import type { BlockItem } from '../../guards/blockItem';
import { reportFailure } from '../../runtime/reportFailure';
import { useFeature } from '../../settings/useFeature';
import { BlockModalTypes } from '../dialogs/blockedModal/blockModalTypes';
import { useBlockedModal } from '../dialogs/blockedModal/useBlockedModal';
import { useErrorModal } from '../dialogs/useErrorModal';
import { useAdobePrimetime } from '../payTv/adobePrimetimeContext';

export interface AssetBlocker {
  type: NonNullable<BlockItem['reason']>;
  /** What the entitlement service says of it. */
  blocker?: BlockItem;
}

/** Each in place of a dialog. */
export interface BlockerOverrides {
  onGeoBlockOverride?: (blocker?: BlockItem) => void;
  onAuthenticationBlockOverride?: () => void;
  onSubscriptionBlockOverride?: (blocker?: BlockItem) => void;
  onErrorOverride?: () => void;
}

export interface BlockersCheck {
  asset: Asset;
  /** Without it a purchase that is missing keeps nobody from watching. */
  handlePurchase?: (asset: Asset) => void;
  /** Whether the dialogs about pay-TV providers are shown. */
  openAPTModalOnBlock?: boolean;
  /** Asked before anything is shown: the viewer may have gone on while the services took their time. */
  isStillWanted?: () => boolean;
}

export interface BlockersResult {
  hasBlocker: boolean;
  /** Why the pay-TV provider has refused. */
  MVPCustomMessage?: string;
}

/** A block with the way in which the viewer learns of it. */
interface Block extends Omit<BlockersResult, 'hasBlocker'> {
  /**
   * Kept as a function because finding a block and showing it are separate steps, with `isWanted`
   * asked in between.
   */
  tell: () => void;
}

/**
 * A caller that passes no `isStillWanted` is taken to be waiting still.
 */
const isWanted = ({ isStillWanted }: BlockersCheck) => !isStillWanted || isStillWanted();

/** Finds out what keeps the viewer from watching an asset, and tells the first reason. */
export function useAssetBlockersValidation(overrides: BlockerOverrides = {}) {
  const { t } = useTranslation();
  const purchases = usePurchaseData();
  const entitlements = useEntitlements();
  const { userData } = useStore();
  const shouldSignIn = useShouldSignIn();
  const isPayTvOn = useFeature('adobePrimetime')?.enabled === true;
  const { authState, checkAuthorization } = useAdobePrimetime();
  const { openBlockedModal } = useBlockedModal();
  const { openErrorModal } = useErrorModal();

  // Puts the entitlement service's reason first and adds at most one of purchase or sign-in. If
  // either service fails the whole call rejects, so no half-filled list gets out.
  async function fetchAssetBlockers(asset: Asset): Promise<AssetBlocker[]> {
    const [{ isPurchased }, { blocker }] = await Promise.all([
      purchases.fetchIsAssetPurchased(asset, asset.editionId ?? undefined),
      entitlements.checkForBlocker(asset),
    ]);
    const blockers: AssetBlocker[] = blocker?.reason ? [{ type: blocker.reason, blocker }] : [];
    // A signed-in viewer without the purchase gets REQUIRES_PURCHASE. Otherwise, where a sign-in
    // is demanded, anything but a trailer gets AUTHENTICATION, even if bought; where it isn't,
    // only a missing purchase does. A guest who may watch and has bought the film thus gets
    // neither.
    if (userData && !isPurchased) {
      blockers.push({ type: REASON.REQUIRES_PURCHASE });
    } else if (shouldSignIn() ? !asset.isTrailer : !isPurchased) {
      blockers.push({ type: REASON.AUTHENTICATION });
    }
    return blockers;
  }

  // Goes from the cheapest question to the dearest: is the asset protected, is the viewer signed
  // in at the provider, does the provider grant this asset. Only the last one needs a request.
  async function findPayTvBlock(check: BlockersCheck): Promise<Block | undefined> {
    const { asset, openAPTModalOnBlock = true } = check;
    const protection = asset.externalAuthDetails?.primetime;
    if (!protection?.isProtected) return undefined;
    // With `openAPTModalOnBlock` false the block is still returned, but telling it does nothing.
    const tellOf = (type: string, message?: string) => () => {
      if (openAPTModalOnBlock) openBlockedModal(type, message);
    };
    if (authState.authenticated !== ACCESS_ENABLER_STATUS.SUCCESS) {
      return { tell: tellOf(BlockModalTypes.MVPD_PROTECTION_LEVEL_ACCESS) };
    }
    // Below the full level the sign-in already settles it, so the provider isn't asked about the
    // asset.
    if (protection.level !== AUTHORIZATION_PROTECTION_LEVEL.FULL) return undefined;
    const { status, code } = await checkAuthorization(asset);
    if (status !== AUTHORIZATION_STATUS.FAILURE) return undefined;
    // An empty code falls back to the translated text too, because of `||`. Dialog and caller get
    // the same message.
    const MVPCustomMessage = code || t('error.E03.body');
    const tell = tellOf(BlockModalTypes.MVPD_PROTECTION_LEVEL_FULL, MVPCustomMessage);
    return { tell, MVPCustomMessage };
  }

  // The order of the questions decides what the viewer hears when several reasons apply: region,
  // sign-in, subscription or provider, then purchase. A reason that isn't looked for here, such as
  // an age limit, doesn't block.
  async function findBlock({ asset, handlePurchase }: BlockersCheck): Promise<Block | undefined> {
    const blockers = await fetchAssetBlockers(asset);
    const find = (...types: string[]) => blockers.find(({ type }) => types.includes(type));

    const region = find(REASON.GEO_TYPE);
    if (region) {
      const show = () => openBlockedModal(BlockModalTypes.GEOBLOCK, t('error.E05.body'));
      return { tell: () => (overrides.onGeoBlockOverride ?? show)(region.blocker) };
    }
    if (find(REASON.AUTHENTICATION)) {
      const show = () => openBlockedModal(BlockModalTypes.ACCESS);
      return { tell: overrides.onAuthenticationBlockOverride ?? show };
    }
    const subscription = find(REASON.SUBSCRIPTION_TYPE, REASON.MVPD_TYPE);
    if (subscription) {
      const show = (blocker?: BlockItem) => openBlockedModal(BlockModalTypes.ACCOUNT, blocker);
      return { tell: () => (overrides.onSubscriptionBlockOverride ?? show)(subscription.blocker) };
    }
    // Without `handlePurchase` a missing purchase falls through to the end and counts as no block.
    if (find(REASON.REQUIRES_PURCHASE) && handlePurchase) {
      return { tell: () => handlePurchase(asset) };
    }
    return undefined;
  }

  function tellFailure() {
    if (overrides.onErrorOverride) overrides.onErrorOverride();
    else openErrorModal(t('error.A00.title'), t('error.A00.body'));
  }

  async function checkBlockers(check: BlockersCheck): Promise<BlockersResult> {
    const block = await (isPayTvOn ? findPayTvBlock(check) : findBlock(check));
    if (!block) return { hasBlocker: false };
    // Takes `tell` out, so the caller receives plain data: `hasBlocker` and, after a refusal by
    // the provider, `MVPCustomMessage`.
    const { tell, ...details } = block;
    if (isWanted(check)) tell();
    return { hasBlocker: true, ...details };
  }

  /** Never rejects: a check that fails counts as a block. */
  const handleBlockersCheck = (check: BlockersCheck): Promise<BlockersResult> =>
    checkBlockers(check).catch((error) => {
      // Reported even when the viewer has gone on; only the dialog depends on that. An error
      // thrown by `tell` lands here as well.
      reportFailure(error);
      if (isWanted(check)) tellFailure();
      return { hasBlocker: true };
    });

  return { handleBlockersCheck, fetchAssetBlockers };
}
