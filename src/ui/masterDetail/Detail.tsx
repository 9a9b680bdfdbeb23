/*
 * Decides who draws the detail: the chosen option itself if it has a `renderDetail`, otherwise the
 * function given for the whole layout. `renderTitle` is a plain choice for the latter and shows a
 * back link only where `onBack` is given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Link } from '../buttons/Link';
import type { DetailRecord, EmptyOption, MasterDetailOption, RenderDetail } from './types';

const styles = StyleSheet.create({
  detail: { padding: Theme.primaryMargin },
  title: { fontFamily: Theme.regularFont, fontSize: 20, color: Theme.primaryTextColor },
});

/** What options without a detail of their own show. */
export const renderTitle: RenderDetail<MasterDetailOption> = ({ selectedOption, onBack }) => (
  <View style={styles.detail}>
    {onBack ? <Link label={t('COMMON.BACK')} onPress={onBack} /> : null}
    <Text style={styles.title}>{selectedOption.title}</Text>
  </View>
);

interface DetailProps<Option> extends Omit<DetailRecord<Option>, 'selectedOption'> {
  selectedOption?: Option;
  renderDetail: RenderDetail<Option>;
}

/**
 * Lets a renderer read `selectedOption.title` without a null check; it gets undefined.
 */
const NOTHING_CHOSEN: EmptyOption = {};

export function Detail<Option extends MasterDetailOption>({
  selectedOption,
  renderDetail,
  ...rest
}: DetailProps<Option>) {
  // Renderers are called as functions, not mounted as components, so a hook inside one would count
  // as a hook of `Detail` and break when the renderer changes.
  if (selectedOption?.renderDetail) {
    return selectedOption.renderDetail({ selectedOption, ...rest });
  }
  return renderDetail({ selectedOption: selectedOption ?? NOTHING_CHOSEN, ...rest });
}
