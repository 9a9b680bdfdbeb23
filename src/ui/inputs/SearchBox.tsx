/*
 * Draws a small search field whose text belongs to the caller: it shows `value` and keeps no copy.
 * Edits go out through `onSearch` or, when no text is left, through `onSearchCancel`, and the
 * caller has to hand the new text back as `value`. The icon is there only while `value` isn't
 * empty.
 */
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Icon } from '../icon/Icon';
import { getIconLabel } from '../icon/iconLabels';

/**
 * The platform's own input, not the `TextField` component that the other inputs use.
 */
type TextField = ComponentRef<typeof TextInput>;

interface SearchBoxProps {
  value: string;
  onSearch?: (text: string, input: TextField | null) => void;
  /** Gets the text field when the viewer deleted the last letter, nothing from the icon. */
  onSearchCancel?: (input?: TextField | null) => void;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    width: 160,
    borderWidth: 1,
    borderColor: Theme.secondaryButtonBorderColor,
    borderRadius: 4,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: 28,
    padding: 8,
    margin: 0,
    fontFamily: Theme.regularFont,
    color: Theme.primaryTextColor,
  },
  cancel: { width: 20, height: 20, marginRight: 5, marginLeft: 10, marginTop: 4 },
});

export function SearchBox({ value, onSearch, onSearchCancel }: SearchBoxProps) {
  const input = useRef<TextField>(null);

  // An empty string never reaches `onSearch`. Going from "a" to "ab" calls `onSearch` with "ab"
  // and the field; deleting everything calls `onSearchCancel` with the field alone.
  function handleText(text: string) {
    if (text === '') {
      onSearchCancel?.(input.current);
    } else {
      onSearch?.(text, input.current);
    }
  }
  return (
    <View testID="search_box">
      <View style={styles.box}>
        <TextInput
          ref={input}
          nativeID="search-field"
          testID="search_input"
          accessibilityLabel={t('SEARCH.INIT')}
          autoComplete="off"
          underlineColorAndroid="transparent"
          value={value}
          onChangeText={handleText}
          style={styles.field}
        />
        {value ? (
          <Icon
            name="cancel"
            accessibilityLabel={getIconLabel('clear')}
            style={styles.cancel}
            onPress={() => onSearchCancel?.()}
          />
        ) : null}
      </View>
    </View>
  );
}
