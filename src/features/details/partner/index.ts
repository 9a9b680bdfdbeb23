export type { Entitlements, Playouts } from '@/models/records/onDemand';
export { BadgeButton } from './badge/BadgeButton';
export { getPlatform, hasPartnerPackage } from './partnerItem';
export { fetchEntitlements, fetchPlayouts, PATIENCE } from './partnerRequests';
export { usePartnerInformation } from './usePartnerInformation';
export { usePartnerPlay } from './usePartnerPlay';
export { VoyoUpsell } from './voyo/VoyoUpsell';
