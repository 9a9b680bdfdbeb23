/*
 * Describes the shapes of account data: sign-in, parental locking, subscription, profile changes
 * and three kinds of consent. These are types only, so nothing is checked at run time. Most
 * answers extend `MiddlewareAnswer` and so carry the optional success and status fields beside
 * their own content.
 */
import type { MiddlewareAnswer } from './home';

export interface Credentials {
  loginOrNickname: string;
  password: string;
}

/**
 * `rating` is text, so convert it before comparing ages, and test for "-1" first: as a number it
 * would lie below every age.
 */
export interface ParentalLocking {
  enabled: boolean;
  /** Age limit; "-1" means none. */
  rating: string;
  lockUnratedContent: boolean;
  hideAdultChannels: boolean;
  lockAdultContent: boolean;
}

export interface ParentalLockingAnswer extends MiddlewareAnswer {
  parentalLocking: ParentalLocking;
}

export interface SubscriptionInfo {
  plans: string[];
  packages: string[];
  addons: string[];
  /** Begins with YYYY-MM-DD. */
  paidTo: string;
}

export interface SubscriptionAnswer extends MiddlewareAnswer {
  /**
   * Optional, so check it before reading plans or `paidTo`.
   */
  subscription?: SubscriptionInfo;
}

export interface ManageSubscriptionAnswer extends MiddlewareAnswer {
  otvCode: { url: string };
}

/**
 * Either a new nickname or both passwords together; the old password is required with the new one.
 * `'nickname' in change` tells the two apart.
 */
export type ProfileChange = { nickname: string } | { oldPassword: string; newPassword: string };

/** One for each consent of the definition, in its order. */
export interface ConsentChoices {
  consents: { name: string; value: boolean }[];
}

export interface ConsentDefinition {
  name: string;
  /**
   * A sort position held in the data, separate from the entry's place in the array.
   */
  order: number;
  mandatory: boolean;
  /** May hold links written as [label](address). */
  consentText: string;
}

export interface ConsentsDefinition extends MiddlewareAnswer {
  title: string;
  titleDescription: string;
  bottomDescription: string;
  continueButtonText: string;
  logoUrl?: string;
  backgroundImageUrlPortrait: string;
  backgroundImageUrlLandscape: string;
  infoImageUrlPortrait: string;
  infoImageUrlLandscape: string;
  consentDefinitions: ConsentDefinition[];
}

/**
 * Its `consentText` is HTML, while `ConsentDefinition` uses bracketed links and `NativeConsent` a
 * text key, so the three need different rendering despite the shared field name.
 */
interface PartnerConsent {
  name: string;
  mandatory: boolean;
  /** HTML with links. */
  consentText: string;
}

export interface PartnerConsentsDefinition extends MiddlewareAnswer {
  consentPopup: {
    logoImageUrlPortrait: string;
    logoImageUrlLandscape: string;
    badgeImageUrlPortrait: string;
    badgeImageUrlLandscape: string;
  };
  consentDetail: { title: string; titleDescription: string };
  consents: PartnerConsent[];
}

export interface NativeConsent {
  name: string;
  approval: boolean;
  /** Text key, like the next. */
  consentText: string;
  /**
   * Also a key to look up, not text ready to show.
   */
  consentDescription: string;
  consentDescriptionUrl?: string;
}

export interface NativeConsentsResponse extends MiddlewareAnswer {
  consents: NativeConsent[];
  backgroundImageUrlPortrait: string;
  backgroundImageUrlLandscape: string;
}

/** A success may carry a message to show. */
export interface NativeConsentsSaved extends MiddlewareAnswer {
  errorMessage?: string;
}
