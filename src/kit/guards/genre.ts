import * as t from 'io-ts';
import { createGuard, nullable } from './guardKit';

export const GenreGuard = createGuard('Genre', null, {
  id: nullable(t.string),
  label: nullable(t.string),
});
