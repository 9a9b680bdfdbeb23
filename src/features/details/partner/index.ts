export type { Entitlements, Playouts } from '@/models/records/onDemand';
export { BadgeButton } from './badge/BadgeButton';
export { inTime } from './inTime';
export { getPlatform, hasPartnerPackage } from './partnerItem';
export { fetchEntitlements, fetchPlayouts } from './partnerRequests';
export { usePartnerInformation } from './usePartnerInformation';
export { usePartnerPlay } from './usePartnerPlay';
export { VoyoUpsell } from './voyo/VoyoUpsell';
