export { consentHeader } from './consentHeader';
export type { FeaturePages, SectionPage } from './featurePages';
export { MenuPageToCome, modalPageToCome, sectionPageToCome } from './pageToCome';
