export type { Entitlements, Playouts } from '@/models/records/onDemand';
export { BadgeButton, type BadgeButtonProps } from './badge/BadgeButton';
export { fetchPartnerOffer } from './fetchPartnerOffer';
export { usePartnerInformation } from './usePartnerInformation';
export { usePartnerPlay } from './usePartnerPlay';
export { VoyoUpsell } from './voyo/VoyoUpsell';
