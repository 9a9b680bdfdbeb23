import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { ASSET_TYPE } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';
import { Interactable } from '@/kit/primitives/Interactable';
import type { PlayerEpgData } from '../../data/types';
import { IconName, StyledIcon } from '../../icons/Icon';
import { getSizeForDevice } from '../../overlayState/sizes';
import { PLAYER_UI_TEST_IDS } from '../../overlayState/testIds';
import { updatePlaybackContent } from '../updatePlaybackContent';

/** Answers names by value as well. */
export const Type = { Previous: 0, Next: 1, 0: 'Previous', 1: 'Next' } as const;
export type Type = typeof Type.Previous | typeof Type.Next;

interface PrevNextChannelButtonProps {
  epgData?: PlayerEpgData;
  type: Type;
  color?: string;
  customIcon?: (color: string, type: Type) => ReactNode;
  styles?: { button?: StyleProp<ViewStyle>; icon?: StyleProp<ViewStyle> };
}

const ICON_SIZE = getSizeForDevice(48);

const sheet = StyleSheet.create({
  button: { flexDirection: 'column', alignItems: 'center', justifyContent: 'center' },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
});

/** The neighbour of the channel that plays, among those with a programme on air; around at the ends. */
export function findNeighbour(data: PlayerEpgData | undefined, type: Type): Asset | undefined {
  const onAir = (data?.channels ?? []).filter(({ currentProgram }) => currentProgram);
  const playing = onAir.findIndex(({ isCurrentlyPlaying }) => isCurrentlyPlaying);
  if (playing < 0) return undefined;
  const step = type === Type.Next ? 1 : -1;
  const program = onAir[(playing + onAir.length + step) % onAir.length]?.currentProgram;
  return program && { ...program, id: program.channelId, type: ASSET_TYPE.CHANNEL };
}

export function PrevNextChannelButton({
  epgData,
  type,
  color = 'white',
  customIcon,
  styles,
}: PrevNextChannelButtonProps) {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  const isNext = type === Type.Next;
  const press = () => {
    const channel = findNeighbour(epgData, type);
    if (channel) updatePlaybackContent(navigation, channel);
  };
  return (
    <Interactable
      testID="PrevNextChannelButton-Button"
      accessibilityLabel={t(isNext ? 'player.nextChannel' : 'player.previousChannel')}
      style={[sheet.button, styles?.button]}
      onPress={press}
    >
      {customIcon?.(color, type) ?? (
        <StyledIcon
          name={isNext ? IconName.skipnext : IconName.skipprev}
          color={color}
          style={[sheet.icon, styles?.icon]}
          testID={
            isNext
              ? PLAYER_UI_TEST_IDS.NEXT_CHANNEL_BUTTON
              : PLAYER_UI_TEST_IDS.PREVIOUS_CHANNEL_BUTTON
          }
        />
      )}
    </Interactable>
  );
}

PrevNextChannelButton.displayName = 'PrevNextChannelButton';
