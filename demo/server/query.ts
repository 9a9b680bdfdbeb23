import { badRequest, notFound } from './answer.ts';

const BROKEN_ESCAPE = /%(?![0-9a-fA-F]{2})/;
const WHOLE_NUMBER = /^\d{1,15}$/;
const SIGNED_NUMBER = /^-?\d{1,15}$/;

/** The query of a request, read key by key. Each reader refuses what the contract does not allow. */
export class Query {
  readonly raw: string;
  private readonly pairs: URLSearchParams;

  constructor(raw: string) {
    this.raw = raw;
    this.pairs = new URLSearchParams(raw);
  }

  /** A client that forgets to encode a "%" would otherwise get an answer to another question. */
  checkEncoding(): void {
    if (BROKEN_ESCAPE.test(this.raw)) throw badRequest('The query is not percent-encoded');
  }

  list(key: string): string[] {
    return this.pairs.getAll(key);
  }

  text(key: string): string | undefined {
    const values = this.pairs.getAll(key);
    if (values.length > 1) throw badRequest(`"${key}" is given ${values.length} times`);
    return values[0];
  }

  required(key: string): string {
    const value = this.text(key);
    if (value === undefined) throw badRequest(`"${key}" is missing`);
    return value;
  }

  /** An empty text counts as missing. */
  id(key: string): number {
    return readId(this.required(key), key);
  }

  optionalId(key: string): number | undefined {
    const value = this.text(key);
    return value ? readId(value, key) : undefined;
  }

  flag(key: string): boolean | undefined {
    const value = this.text(key);
    if (value === undefined || value === '') return undefined;
    if (value !== 'true' && value !== 'false') throw badRequest(`"${key}" must be true or false`);
    return value === 'true';
  }

  requiredFlag(key: string): boolean {
    const value = this.flag(key);
    if (value === undefined) throw badRequest(`"${key}" is missing`);
    return value;
  }

  /** One of the given words, in either case. */
  choice<Word extends string>(key: string, words: readonly Word[]): Word | undefined {
    const value = this.text(key);
    if (value === undefined || value === '') return undefined;
    const found = words.find((word) => word === value.toUpperCase());
    if (!found) throw badRequest(`"${key}" must be one of ${words.join(', ')}`);
    return found;
  }

  requiredChoice<Word extends string>(key: string, words: readonly Word[]): Word {
    const value = this.choice(key, words);
    if (!value) throw badRequest(`"${key}" is missing`);
    return value;
  }

  /** Ids joined by ","; an empty text is an empty list. */
  ids(key: string): number[] {
    const value = this.required(key);
    return value === '' ? [] : value.split(',').map((id) => readId(id, key, SIGNED_NUMBER));
  }

  toRecord(): Record<string, string | string[]> {
    const record: Record<string, string | string[]> = Object.create(null);
    for (const key of new Set(this.pairs.keys())) {
      const values = this.pairs.getAll(key);
      record[key] = values.length > 1 ? values : (values[0] ?? '');
    }
    return record;
  }
}

export function readId(text: string, name: string, form = WHOLE_NUMBER): number {
  if (!form.test(text)) throw badRequest(`"${name}" must be a whole number`);
  return Number(text);
}

/** What is no number in a path is an id that does not exist. */
export function readPathId(text = ''): number {
  if (!WHOLE_NUMBER.test(text)) throw notFound(`id "${text}"`);
  return Number(text);
}

export interface Paging {
  offset: number;
  limit: number;
}

/** A limit of 0 or none is the whole list. */
export function readPaging(query: Query): Paging {
  const offset = query.optionalId('offset') ?? 0;
  const limit = query.optionalId('limit') || Number.POSITIVE_INFINITY;
  return { offset, limit };
}

export function cutPage<Item>(items: readonly Item[], { offset, limit }: Paging): Item[] {
  return items.slice(offset, offset + limit);
}
