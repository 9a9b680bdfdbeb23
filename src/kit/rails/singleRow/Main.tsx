import { getActionIcon } from '../../access/actions/packshotAction';
import { SingleRow, type SingleRowProps } from './SingleRow';

/** Tiles that play at once show it, by the rules of the application. */
export function useViewModel(props: SingleRowProps): SingleRowProps {
  return { ...props, getActionIcon };
}

export const Main = (props: SingleRowProps) => <SingleRow {...useViewModel(props)} />;
