/*
 * Wraps a parsed request body and turns its untyped values into checked ones. The constructor
 * takes a plain object or throws, and the typed readers go through value(), raising a bad request
 * that names the field when the type is wrong.
 */
import { badRequest } from './answer.ts';

/** A JSON object of a request body, read field by field. */
export class Fields {
  private readonly values: object;

  constructor(body: unknown) {
    if (typeof body !== 'object' || body === null || Array.isArray(body)) {
      throw badRequest('The body must be a JSON object');
    }
    this.values = body;
  }

  /** Own fields only: what every object inherits ("constructor") is no field of the body. */
  value(name: string): unknown {
    return Object.hasOwn(this.values, name) ? Reflect.get(this.values, name) : undefined;
  }

  names(): string[] {
    return Object.keys(this.values);
  }

  /**
   * A null counts as absent, like a missing field, while an empty text is returned as it is.
   */
  text(name: string): string | undefined {
    const value = this.value(name);
    if (value === undefined || value === null) return undefined;
    if (typeof value !== 'string') throw badRequest(`"${name}" must be a text`);
    return value;
  }

  requiredText(name: string): string {
    const value = this.text(name);
    if (value === undefined) throw badRequest(`"${name}" is missing`);
    return value;
  }

  flag(name: string): boolean {
    const value = this.value(name);
    if (typeof value !== 'boolean') throw badRequest(`"${name}" must be true or false`);
    return value;
  }

  list(name: string): unknown[] {
    const value = this.value(name);
    if (!Array.isArray(value)) throw badRequest(`"${name}" must be a list`);
    return value;
  }

  /**
   * The constructor does the checking, so a missing or null record is refused there, with the
   * message about the body.
   */
  record(name: string): Fields {
    return new Fields(this.value(name));
  }
}
