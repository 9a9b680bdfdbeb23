import { useIdentityViewModel } from '../identityViewModel';
import { Toggle, type ToggleProps } from './Toggle';

export default function Main(props: ToggleProps) {
  return <Toggle {...useIdentityViewModel(props)} />;
}
