/*
 * Asks whether an asset is bought or blocked, and buys one for the viewer. Ids are encoded before
 * they enter a path.
 */
import type { EntitlementsClient, PurchaseDataClient } from '@/kit/clients/clientTypes';
import type { BlockItem } from '@/kit/guards/blockItem';
import { session } from '../state/session';
import { askDemo, tellDemo } from './askDemo';
import { getOwnPath } from './userClient';

export const purchaseClient: PurchaseDataClient = {
  fetchIsAssetPurchased({ id }) {
    // Read at each call, so the answer is for whoever is signed in then.
    const login = String(session.get().user?.id ?? '');
    return askDemo(`/purchases/${encodeURIComponent(id)}?login=${encodeURIComponent(login)}`);
  },
};

/**
 * Needs a signed-in viewer, whose id forms the address.
 */
export const buy = (id: string) => tellDemo(getOwnPath(`/purchases/${encodeURIComponent(id)}`));

export const entitlementsClient: EntitlementsClient = {
  checkForBlocker: ({ id }) =>
    askDemo<{ blocker?: BlockItem }>(`/blockers/${encodeURIComponent(id)}`),
};
