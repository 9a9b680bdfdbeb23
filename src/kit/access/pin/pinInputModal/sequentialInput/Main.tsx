/*
 * Joins the two halves: useSequentialInput keeps the digits, SequentialInput draws their cells.
 */
import { SequentialInput } from './SequentialInput';
import { type SequentialInputMainProps, useSequentialInput } from './useSequentialInput';

export const Main = (props: SequentialInputMainProps) => (
  <SequentialInput {...useSequentialInput(props)} />
);
