import type { ComponentType } from 'react';
import type { PageType } from '@/models/cms/pageTypes';
import type { ModalRouteName, SectionRouteName } from '@/models/routes';
import type { HeaderOptions } from '@/ui/header';
import type { PlayerPanels } from '../player';

type AnyPage = ComponentType<never>;

export interface SectionPage {
  screen: AnyPage;
  /** Missing: the header of the section. */
  navigationOptions?: HeaderOptions;
}

/** The pages that a feature gives to the app. */
export interface FeaturePages {
  /** Pages that open inside the section the viewer is in; made again for each language. */
  section?: () => { readonly [Name in SectionRouteName]?: SectionPage };
  /** Full-screen pages above the sections. */
  modal?: { readonly [Name in ModalRouteName]?: ComponentType };
  /** Pages of the menu, by the type that the CMS gives the entry. */
  menu?: { readonly [Type in PageType]?: AnyPage };
  /** What addresses call the pages that a page of the menu draws beside its own list. */
  besideMenu?: { readonly [Type in PageType]?: readonly string[] };
  /** Section pages that need nothing but their name, so that a web address may open them. */
  addresses?: readonly SectionRouteName[];
  /** The same, for those who are signed in. */
  userAddresses?: readonly SectionRouteName[];
  /** What the feature shows over the playing picture. */
  playerPanels?: PlayerPanels;
}
