export type { Entitlements, Playouts } from '@/models/records/onDemand';
export { BadgeButton, type BadgeButtonProps } from './badge/BadgeButton';
export { fetchEntitlements, fetchPartnerOffer, fetchPlayouts } from './fetchPartnerOffer';
export { getPlatform, hasPartnerPackage } from './partnerItem';
export { usePartnerInformation } from './usePartnerInformation';
export { usePartnerPlay } from './usePartnerPlay';
export { VoyoUpsell } from './voyo/VoyoUpsell';
