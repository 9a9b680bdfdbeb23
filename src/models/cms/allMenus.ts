import type { MenuItem } from '../records/cms';

interface LabelledMenu {
  label: string;
  items: MenuItem[];
}

/** The menu of one kind of device, chosen by its label. */
export class AllMenus {
  readonly label: string;
  readonly items: MenuItem[];

  constructor(menus: readonly LabelledMenu[], label = 'MENU_STV') {
    const menu = menus.find((candidate) => candidate.label === label);
    if (!menu) throw new Error('Menu Error: could not find menu with given label');
    this.label = label;
    this.items = menu.items;
  }
}
