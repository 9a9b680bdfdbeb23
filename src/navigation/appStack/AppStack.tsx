import { useState } from 'react';
import type { OnboardingItem } from '@/base/translations';
import type { AllMenus } from '@/models/cms/allMenus';
import type { UserData } from '@/state/manager';
import { prepareMenuItems } from '../menu/prepareMenuItems';
import { AppContainer } from './AppContainer';
import { EmptyMenu } from './EmptyMenu';
import { SignedInProviders } from './SignedInProviders';
import { useConnectionLossReport } from './useConnectionLossReport';
import { useNavigationLog } from './useNavigationLog';
import { useOtherTabs } from './useOtherTabs';

export interface AppStackParams {
  menus: Pick<AllMenus, 'items'> | null | undefined;
  userData?: UserData | null;
  onboardingCompleted: boolean;
  showEnforceChangePassword?: boolean;
  customOnboardingItems?: readonly OnboardingItem[];
  /** Runs once the first page is there: it may open another. */
  onLoadCallback?: () => void;
}

/** The app after its start. Every start, sign-in and sign-out mounts it anew. */
export function AppStack({ route }: { route: { params: AppStackParams } }) {
  const { menus, userData, onboardingCompleted, customOnboardingItems, onLoadCallback } =
    route.params;
  const [menuItems] = useState(() => prepareMenuItems(menus ?? undefined));
  useConnectionLossReport();
  useNavigationLog();
  useOtherTabs();

  if (menuItems.items.length === 0) return <EmptyMenu />;
  return (
    <SignedInProviders>
      <AppContainer
        menuItems={menuItems}
        userData={userData}
        onboardingCompleted={onboardingCompleted}
        customOnboardingItems={customOnboardingItems}
        showEnforceChangePassword={false}
        onFirstPage={onLoadCallback}
      />
    </SignedInProviders>
  );
}
