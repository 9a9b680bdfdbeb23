import type { MenuEntry } from '@/models/cms/menuEntry';
import { pageTypeEnum } from '@/models/cms/pageTypes';

const SPECIAL = 'special';

/** These stand below the menu's divider, for everybody. */
export const isUnderLineItemInMenu = ({ type }: MenuEntry): boolean =>
  type === pageTypeEnum.TEXT_PAGE || type === pageTypeEnum.SETTINGS;

/** Who is signed out sees what needs no login; partner sections are for viewers with an account. */
export function isRowShown(row: MenuEntry, isSignedIn: boolean): boolean {
  const { requiresLogin, slug } = row;
  const isSpecial = slug.includes(SPECIAL);
  if (isUnderLineItemInMenu(row) || (requiresLogin === undefined && !isSpecial)) return true;
  return isSignedIn && (requiresLogin === true || isSpecial);
}
