import * as t from 'io-ts';
import { ASSET_TYPE_GUARD } from './enumGuards';
import { createGuard, nullable } from './guardKit';

/** What a press on a tile leads to. */
export const TargetGuard = createGuard(
  'Target',
  { type: ASSET_TYPE_GUARD },
  { link: nullable(t.string) },
);
