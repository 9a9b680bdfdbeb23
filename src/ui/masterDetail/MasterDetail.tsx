import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../buttons/Button';
import { Detail, renderTitle } from './Detail';
import { Master } from './Master';
import type {
  DetailNavigation,
  MasterButtonProps,
  MasterDetailOption,
  MasterWrapperProps,
  RenderDetail,
} from './types';

export const MASTER_VIEW_TEST_ID = 'master-view-test-id';
export const DETAIL_VIEW_TEST_ID = 'detail-view-test-id';

export interface MasterDetailProps<Option extends MasterDetailOption> {
  navigation: DetailNavigation;
  options?: readonly Option[];
  /** Frame of the list. */
  renderWrapper?: ComponentType<MasterWrapperProps<Option>>;
  renderButton?: ComponentType<MasterButtonProps>;
  /** Draws the detail of options that don't draw their own. */
  renderDetail?: RenderDetail<Option>;
  /** Side by side whatever the shape of the window. */
  forceLandscapeMode?: boolean;
  defaultOptionRoute?: string | null;
  /** Told the chosen option, and nothing after the viewer went back to the list. */
  onChange?: (option?: Option) => void;
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  pane: { flex: 1 },
  master: { flexShrink: 0 },
});

const OnlyChildren = ({ children }: { children?: ReactNode }) => children;

const OptionButton = ({ title, onPress, isActive }: MasterButtonProps) => (
  <Button title={title} onPress={onPress} isSecondary={!isActive} />
);

const findByRoute = <Option extends MasterDetailOption>(
  options: readonly Option[],
  route: string | null | undefined,
) => (route ? options.find((option) => option.navigationOptions?.route === route) : undefined);

/** Options beside the detail of the chosen one; where the window is narrow, one after the other. */
export function MasterDetail<Option extends MasterDetailOption>({
  navigation,
  options = [],
  renderWrapper = OnlyChildren,
  renderButton = OptionButton,
  renderDetail = renderTitle,
  forceLandscapeMode = false,
  defaultOptionRoute,
  onChange,
}: MasterDetailProps<Option>) {
  const { width, height } = useWindowDimensions();
  const isLandscape = forceLandscapeMode || width > height;

  // By title: callers may make new option records each time they draw.
  const [chosenTitle, setChosenTitle] = useState(
    () => (findByRoute(options, defaultOptionRoute) ?? options[0])?.title,
  );
  const selectedOption = options.find(({ title }) => title === chosenTitle);

  const [lastRoute, setLastRoute] = useState(defaultOptionRoute);
  if (lastRoute !== defaultOptionRoute) {
    setLastRoute(defaultOptionRoute);
    setChosenTitle(findByRoute(options, defaultOptionRoute)?.title ?? chosenTitle);
  }

  const tellChoice = useEffectEvent((title?: string) =>
    onChange?.(options.find((option) => option.title === title)),
  );
  // A new record of the same option is no change.
  const selectedTitle = selectedOption?.title;
  useEffect(() => tellChoice(selectedTitle), [selectedTitle]);

  const detail = (onBack?: () => void) => (
    <View testID={DETAIL_VIEW_TEST_ID} style={styles.pane}>
      <Detail
        selectedOption={selectedOption}
        renderDetail={renderDetail}
        onBack={onBack}
        isLandscape={isLandscape}
        navigation={navigation}
      />
    </View>
  );
  if (!isLandscape && selectedOption) {
    return detail(() => setChosenTitle(undefined));
  }
  const master = (
    <View testID={MASTER_VIEW_TEST_ID} style={isLandscape ? styles.master : styles.pane}>
      <Master
        isLandscape={isLandscape}
        options={options}
        onSelect={({ title }) => setChosenTitle(title)}
        selectedOption={selectedOption}
        renderWrapper={renderWrapper}
        renderButton={renderButton}
      />
    </View>
  );
  if (!isLandscape) return master;
  return (
    <View style={styles.row}>
      {master}
      {detail()}
    </View>
  );
}
