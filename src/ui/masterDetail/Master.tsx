/*
 * Turns the options into buttons inside the given wrapper. `isActive` compares by identity, so
 * `selectedOption` has to be an element of the same `options` array, not an equal copy.
 */
import type { MasterDetailOption, MasterProps } from './types';

/** The list of options. */
export function Master<Option extends MasterDetailOption>({
  isLandscape,
  options,
  onSelect,
  selectedOption,
  renderWrapper: Wrapper,
  renderButton: OptionButton,
}: MasterProps<Option>) {
  return (
    <Wrapper isLandscape={isLandscape} onSelect={onSelect} selectedOption={selectedOption}>
      {options.map((option) => (
        <OptionButton
          key={`button_${option.title}`}
          title={option.title}
          isLandscape={isLandscape}
          isActive={option === selectedOption}
          onPress={() => onSelect(option)}
        />
      ))}
    </Wrapper>
  );
}
