/*
 * Draws the search field for a list of channels; the text belongs to the caller, which gets each
 * edit.
 */
import { View } from 'react-native';
import { t } from '@/base/translations';
import { CancelableTextInput } from '@/ui';
import { favoriteSettingsStyles as styles } from './styles';

interface ChannelSearchProps {
  value: string;
  onChange: (text: string) => void;
}

export const ChannelSearch = ({ value, onChange }: ChannelSearchProps) => (
  <View style={[styles.column, styles.search]}>
    <CancelableTextInput
      testID="search_channel_input"
      placeholder={t('SETTINGS.FAVOURITE_CHANNELS_SEARCH')}
      value={value}
      onChangeText={onChange}
      displayCancelIcon={value !== ''}
      onCancel={(input) => {
        // Cancelling empties the search but keeps the field focused, so that typing can go on.
        onChange('');
        input?.focus();
      }}
      autoCorrect={false}
      autoCapitalize="sentences"
    />
  </View>
);
