/*
 * Nests the providers, the modal layer and the player around the signed-in navigation, which
 * arrives as children. A context only reaches what is nested in it, so the modal and the error
 * handler enclose the pages and the player alike. Siblings are drawn in order: the pages, the
 * drop-down content outside the web, then PlayerHost. PlayerHost stands outside PagesBelowPlayer,
 * so hiding the covered pages leaves the player visible; it also stands outside the settings
 * navigation and favourite providers, so the player gets nothing from those two here.
 */
import type { ReactNode } from 'react';
import { Device } from '@/base/device';
import { DetailsPanel } from '@/features/details/DetailsPanel';
import { NotificationsContextProvider } from '@/features/guide/reminders';
import { DetailsPopupContext } from '@/shared/details/DetailsPopup';
import { PlayerPanelsContext } from '@/shared/player';
import { FavoriteSettingsProvider, LanguageSettingsContextProvider } from '@/state/contexts';
import { SettingsNavigationContextProvider } from '@/state/contexts/settingsNavigation';
import { WebSearchContextProvider } from '@/state/contexts/webSearch';
import { logEvent } from '@/state/store';
import { FadeView, Picker } from '@/ui';
import { AppModal } from '../appModal';
import { AppErrorHandlerProvider } from '../errors/AppErrorHandlerProvider';
import { playerPanels } from '../featurePages';
import { SimpleNotificationsProvider } from '../notices/SimpleNotificationsProvider';
import { PagesBelowPlayer } from './PagesBelowPlayer';
import { PlayerHost } from './PlayerHost';

/**
 * Picked once as the module loads, so the outermost component keeps its identity between renders
 * and the tree below is not remounted.
 */
const Frame = Device.isWeb ? WebSearchContextProvider : FadeView;

/**
 * What only the signed-in part of the app needs. Drawn from bottom to top: the navigation, open
 * drop-down lists, the player, the app modal.
 */
export const SignedInProviders = ({ children }: { children: ReactNode }) => (
  <Frame>
    <AppModal>
      <AppErrorHandlerProvider logErrorFunction={logEvent}>
        <LanguageSettingsContextProvider>
          <NotificationsContextProvider>
            <SettingsNavigationContextProvider>
              <FavoriteSettingsProvider>
                <PagesBelowPlayer>
                  <DetailsPopupContext value={DetailsPanel}>
                    <SimpleNotificationsProvider>{children}</SimpleNotificationsProvider>
                  </DetailsPopupContext>
                </PagesBelowPlayer>
                {Device.isWeb ? null : <Picker.DropdownContent />}
              </FavoriteSettingsProvider>
            </SettingsNavigationContextProvider>
            <PlayerPanelsContext value={playerPanels}>
              <PlayerHost />
            </PlayerPanelsContext>
          </NotificationsContextProvider>
        </LanguageSettingsContextProvider>
      </AppErrorHandlerProvider>
    </AppModal>
  </Frame>
);
