/** View model of the controls that need none: what the view receives is what its user passed. */
export function useIdentityViewModel<Props>(props: Props): Props {
  return props;
}
