import type { Id, Iso, Ms } from './catalogue';
import type { MiddlewareAnswer } from './home';

/** A full-screen notice: one picture and one button. */
export interface SimpleNotificationItem {
  id: Id;
  smallScreen?: {
    imageUrlPortrait: string;
    imageUrlLandscape: string;
    /** Text key. */
    buttonString: string;
  };
}

export interface SimpleNotifications extends MiddlewareAnswer {
  items?: SimpleNotificationItem[];
}

type WizardButtonType = 'PREVIOUS' | 'START_OVER' | 'NEXT' | 'BEGIN' | 'ACTION';

export interface WizardButton {
  type: WizardButtonType;
  order: number;
  name: string;
  /** Opened by "ACTION". */
  externalUrl?: string;
}

export interface WizardAnswer extends MiddlewareAnswer {
  slides: {
    imagePortrait: string;
    imageLandscape: string;
    buttons: WizardButton[];
  }[];
}

/** Exactly one of `scheduleId` and `movieId` is set. */
export interface ContinueWatchingEvent {
  created: Iso;
  eventType:
    | 'CONTINUE_WATCHING_SCHEDULE'
    | 'CONTINUE_WATCHING_VOD'
    | 'WATCHED_SCHEDULE'
    | 'WATCHED_MOVIE';
  eventParams: {
    /** A whole number written as text. */
    completedInPercentage?: string;
    stopTimeInMillis?: Ms;
    scheduleId?: string;
    movieId?: string;
  };
}

export interface BehavioralEvent {
  type: 'general' | 'navigation' | 'action' | 'error';
  subtype: string;
  time: Ms;
  content1?: string | number;
  content2?: string | number;
  error?: string;
  context?: string;
}

/** Describes the client and the device in every batch of behavioural events. */
export interface LogConfig {
  clientId: string;
  appversion: string;
  deviceId: string;
  deviceType: string;
  ipaddress: string;
}
