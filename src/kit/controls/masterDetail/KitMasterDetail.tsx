import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { PortraitMode, type PortraitModeProps } from './PortraitMode';
import type { MasterDetailOption, MasterDetailRenderers } from './types';

export const MASTER_VIEW_TEST_ID = 'master-view-test-id';
export const DETAIL_VIEW_TEST_ID = 'detail-view-test-id';

export interface MasterDetailProps<Option>
  extends MasterDetailRenderers<Option>,
    // Given, they stand in place of what is worked out here.
    Partial<Omit<PortraitModeProps<Option>, keyof MasterDetailRenderers<Option>>> {
  forceLandscapeMode?: boolean;
  /** Wins over `forceLandscapeMode`. */
  forcePortraitMode?: boolean;
}

/** A list of options; the detail of the chosen one slides in over it. */
export function KitMasterDetail<Option extends MasterDetailOption>({
  forceLandscapeMode = false,
  forcePortraitMode = false,
  ...rest
}: MasterDetailProps<Option>) {
  const { width, height } = useWindowDimensions();
  // By title: callers may make new option records each time they draw.
  const [chosenTitle, setChosenTitle] = useState<string>();
  const selectedOption = rest.options?.find(({ title }) => title === chosenTitle);
  return (
    <PortraitMode
      isLandscape={(forceLandscapeMode || width > height) && !forcePortraitMode}
      selectedOption={selectedOption}
      width={width}
      defaultOption={selectedOption ?? rest.options?.[0]}
      setSelectedOption={(option) => setChosenTitle(option?.title)}
      {...rest}
    />
  );
}
