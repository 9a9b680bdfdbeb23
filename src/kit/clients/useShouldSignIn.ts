import { useFeature } from '../settings/useFeature';
import { useStore } from './store/mobileStore';

/** Tells whether a viewer has to sign in before watching. */
export function useShouldSignIn(): () => boolean {
  const { userData } = useStore();
  const areGuestsAllowed = useFeature('guestMode')?.allowWatchContent === true;
  const signIn = useFeature('signIn');
  const isSignInEnabled = signIn === undefined || signIn.enabled === true;
  return () => !areGuestsAllowed && userData === null && isSignInEnabled;
}
