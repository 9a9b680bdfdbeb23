import { appManager, LogBehavioralEvent } from '../manager';

/** Reports what the viewer does; goes out with the next batch. */
export const logEvent = LogBehavioralEvent(appManager);
