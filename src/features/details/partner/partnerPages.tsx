/*
 * Turns partner scenes, which know nothing of routes and only call callbacks, into pages that
 * leave themselves through leavePage. The Canal+ pages are written out, while asPage wraps the
 * others and lets route params replace the callbacks.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { SectionRoutes } from '@/models/routes';
import { leavePage } from '@/shared/pages';
import { CanalPlusAboutService as AboutService } from './canalplus/CanalPlusAboutService';
import { CanalplusConsentDialog as ConsentDialog } from './canalplus/CanalplusConsentDialog';
import { PackageInfoScene } from './information/PackageInfoScene';
import { PreConsentScene } from './voyo/PreConsentScene';
import { VoyoPromoScene } from './voyo/VoyoPromoScene';

// Scenes as pages of their own.

export function CanalPlusAboutService() {
  const navigation = useNavigation();
  return <AboutService close={() => leavePage(navigation)} />;
}

export function CanalplusConsentDialog() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<SectionRoutes, 'CanalplusConsent'>>();
  // close comes after the params, so here a route can't replace it.
  return <ConsentDialog {...params} close={() => leavePage(navigation)} />;
}

interface SceneProps {
  close: () => void;
  onContinue: () => void;
}

/** A scene that otherwise lies in the app's modal. Whoever opens the page may say where it leads. */
const asPage = <Props extends SceneProps>(Scene: ComponentType<Props>) =>
  function ScenePage() {
    const navigation = useNavigation();
    const params = useRoute().params as Partial<Props> | undefined;
    const leave = () => leavePage(navigation);
    // The params come last: with onContinue alone given, that one is used and close still leaves
    // the page.
    return <Scene {...({ close: leave, onContinue: leave, ...params } as Props)} />;
  };

/**
 * Wrapped once at load. Doing so during a render would make a new component type each time and
 * lose the scene's state.
 */
export const PackageInfoPage = asPage(PackageInfoScene);
export const PreConsentPage = asPage(PreConsentScene);
export const VoyoPromoPage = asPage(VoyoPromoScene);
