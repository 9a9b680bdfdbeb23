import { Clock } from './control/clock.ts';
import { RequestLog } from './control/requestLog.ts';
import { Rules } from './control/rules.ts';
import { createCatalogue } from './data/catalogue.ts';
import { createCms } from './data/cms/index.ts';
import { createDocuments } from './data/documents.ts';
import type { Catalogue, CatalogueSize, Cms, Documents, Language } from './data/types.ts';
import { ByteCache } from './server/byteCache.ts';
import { Viewers } from './state/viewers.ts';

export interface BackendOptions {
  size: CatalogueSize;
  seed: number;
  zone: string;
}

/** Documents hold addresses, so there is one set for each address under which clients come. */
const MAX_DOCUMENTS = 12;
/** About 1 kB each: twenty pages of the guide. */
const MAX_PROGRAMME_PARTS = 16_000;

/** Everything that an answer may depend on: the data, what viewers changed, the clock and the rules of tests. */
export class Backend {
  readonly clock = new Clock();
  readonly rules = new Rules();
  readonly requests = new RequestLog();
  catalogue: Catalogue;
  cms: Cms;
  viewers: Viewers;
  /** Programmes as they stand in the guide, written as JSON. */
  programmeParts = new ByteCache(MAX_PROGRAMME_PARTS);
  private readonly options: BackendOptions;
  private readonly documentsMade = new Map<string, Documents>();

  constructor(options: BackendOptions) {
    this.options = options;
    this.catalogue = createCatalogue(options);
    this.cms = createCms(this.catalogue);
    this.viewers = new Viewers(this.catalogue, this.clock);
  }

  get size(): CatalogueSize {
    return this.catalogue.size;
  }

  /** Seed data again, and nothing left of what a test has set. */
  reset(size = this.options.size): void {
    if (size !== this.size) {
      this.catalogue = createCatalogue({ ...this.options, size });
      this.cms = createCms(this.catalogue);
      this.programmeParts = new ByteCache(MAX_PROGRAMME_PARTS);
    }
    this.viewers = new Viewers(this.catalogue, this.clock);
    this.forgetTest();
  }

  forgetTest(): void {
    this.rules.clear();
    this.requests.clear();
    this.clock.reset();
  }

  documents(baseUrl: string, language: Language): Documents {
    const key = `${language} ${baseUrl}`;
    let documents = this.documentsMade.get(key);
    if (!documents) {
      if (this.documentsMade.size >= MAX_DOCUMENTS) this.documentsMade.clear();
      documents = createDocuments(baseUrl, language);
      this.documentsMade.set(key, documents);
    }
    return documents;
  }
}
