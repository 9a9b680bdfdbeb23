import type { PageRow } from '../records/cms';

export class Page {
  readonly items: PageRow[];
  readonly id: string;

  constructor(rows: PageRow[], id = '') {
    this.items = rows;
    this.id = id;
  }
}
