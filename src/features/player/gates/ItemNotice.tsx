import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import type { ItemModel } from '@/models/items';
import { getAssetImageUrl } from '@/models/rules/assetHelpers';
import { Background, Button } from '@/ui';
import { InfoPage } from '@/ui/infoPage';

interface ItemNoticeProps {
  item: ItemModel;
  heading: string;
  message: string;
  onClose: () => void;
  /** From left to right; the last one is the one to take. */
  actions: readonly { title: string; onPress: () => void; testID: string }[];
  children?: ReactNode;
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Theme.primaryBackgroundColor },
  actions: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Theme.BU,
    maxWidth: '100%',
    marginTop: 8,
  },
  // Two of the usual width are wider than a phone held upright.
  button: { alignSelf: 'auto', width: 11 * Theme.BU, minWidth: 0, flexShrink: 1 },
});

const buttonStyle = { button: styles.button };

/** Stands in front of the picture, over the picture of what is to be played. */
export const ItemNotice = ({
  item,
  heading,
  message,
  onClose,
  actions,
  children,
}: ItemNoticeProps) => (
  <View style={styles.cover}>
    <Background customImage={getAssetImageUrl(item, 'PREVIEW')}>
      <InfoPage mode="landscape" heading={heading} message={message} onClose={onClose}>
        <View style={styles.actions}>
          {actions.map((action, index) => (
            <Button
              key={action.testID}
              {...action}
              isSecondary={index < actions.length - 1}
              style={buttonStyle}
            />
          ))}
        </View>
        {children}
      </InfoPage>
    </Background>
  </View>
);
