export * from './consentFrame';
export * from './consentMessages';
export * from './cookieAllowed';
