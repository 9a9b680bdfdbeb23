export { DetailsPage } from './DetailsPage';
export { DetailsPanelContent } from './DetailsPanelContent';
export {
  CanalPlusAboutService,
  CanalplusConsentDialog,
  PackageInfoPage,
  PreConsentPage,
  VoyoPromoPage,
} from './partner/partnerPages';
