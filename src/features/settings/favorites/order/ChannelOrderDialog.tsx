/*
 * Shows a text dialog that takes the new position as typed digits and hands it on as a number. The
 * text is held here as a string, and isPosition decides which edits get into it.
 */
import { useState } from 'react';
import { t } from '@/base/translations';
import { TextDialog } from '@/ui';
import { isPosition } from './channelRows';

interface ChannelOrderDialogProps {
  itemTitle: string;
  /** From 1. */
  currentPosition: number;
  onCancel: () => void;
  /**
   * Gets the typed text as a number from 0 to 999, so "007" arrives as 7.
   */
  onConfirm: (position: number) => void;
}

/** Asks for the new position of a channel. */
export function ChannelOrderDialog({
  itemTitle,
  currentPosition,
  onCancel,
  onConfirm,
}: ChannelOrderDialogProps) {
  const [input, setInput] = useState('');
  return (
    <TextDialog
      title={`${t('SETTINGS.FAVOURITE_CHANNELS_MOVE')} "${itemTitle}"`}
      description={`${t('SETTINGS.FAVOURITE_CHANNELS_MOVE_DECRIPTION')} "${itemTitle}"`}
      field={{
        value: input,
        // Text that isPosition refuses leaves the old input in place: after "12", neither "12a"
        // nor "1234" is taken.
        onChangeText: (text) => setInput(isPosition(text) ? text : input),
        placeholder: `${t('SETTINGS.FAVOURITE_CHANNELS_CURRENT_POSITION')}: ${currentPosition}`,
        keyboardType: 'number-pad',
        testID: 'position_input',
      }}
      onCancel={onCancel}
      onConfirm={() => onConfirm(Number(input))}
    />
  );
}
