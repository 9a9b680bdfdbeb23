/*
 * Carries out a reset from the control interface, either of the whole back end or of one account.
 * All values are checked before anything changes.
 */
import type { Backend } from '../backend.ts';
import type { CatalogueSize } from '../data/types.ts';
import { ControlFault, checkNames, readObject, readOptional } from './fault.ts';

export function reset(backend: Backend, body: unknown): object {
  const values = body === null ? {} : readObject(body);
  checkNames(values, ['size', 'account']);
  const size = readOptional(values, 'size', 'string');
  const account = readOptional(values, 'account', 'string');
  if (size !== undefined && !isSize(size))
    throw new ControlFault('"size" must be tiny, default or large');
  // Without a size the back end goes back to the one it was started with.
  if (account === undefined) backend.reset(size);
  else {
    // An unknown account throws here, so rules, log and clock stay as they were.
    if (!backend.viewers.resetAccount(account))
      throw new ControlFault(`There is no account "${account}"`);
    backend.forgetTest();
  }
  return { ok: true, size: backend.size };
}

export function isSize(text: string): text is CatalogueSize {
  return text === 'tiny' || text === 'default' || text === 'large';
}
