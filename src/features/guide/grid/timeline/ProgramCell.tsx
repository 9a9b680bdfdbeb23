import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Theme } from '@/base/theme';
import { getHoursAndMinutes } from '@/base/time/digits';
import { isWebBased } from '@/kit/runtime/buildValues';
import type { ProgramModel } from '@/models/items';
import { LightPressArea, LightText, LightView } from '@/platform/lightViews';
import { Picture } from '@/ui';
import type { ProgramPhase } from '../geometry';
import type { EpgTimelineTheme } from '../themes';
import { HeldInView } from './HeldInView';

/** The same for all cells of the grid. */
export interface CellSettings {
  theme: EpgTimelineTheme;
  lockedContentTitle: string;
  /** Begins the ids by which screen readers find the keyboard's cell. */
  idPrefix: string;
  onPress: (program: ProgramModel) => void;
}

interface ProgramCellProps {
  program: ProgramModel;
  settings: CellSettings;
  left: number;
  width: number;
  phase: ProgramPhase;
  isSelected: boolean;
  hasKeyboard: boolean;
}

/** With less room a text would be letters without a word. */
const LEAST_TITLE_WIDTH = 64;
const LEAST_TIME_WIDTH = 130;
/** The keyboard's cell takes this over its neighbours, since nothing else would tell what it is. */
export const LEAST_WIDTH_WITH_KEYBOARD = 240;

const styles = StyleSheet.create({
  cell: {
    position: 'absolute',
    top: 0,
    bottom: 1,
    justifyContent: 'center',
    // A hidden overflow would be what browsers hold the title in, in place of the grid.
    overflow: isWebBased ? ('clip' as 'hidden') : 'hidden',
    borderLeftWidth: 1,
    borderLeftColor: '#ffffff33',
  },
  hovered: { backgroundColor: '#ffffff2b' },
  past: { color: Theme.secondaryTextColor },
  // As high as the marks, so that cells without any stand at the same height.
  details: { lineHeight: 22 },
  unfolded: { backgroundColor: Theme.secondaryBackgroundColor },
  raised: { zIndex: 1, overflow: 'visible' },
  /** Lies over the neighbours and leaves them to the mouse. */
  card: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: LEAST_WIDTH_WITH_KEYBOARD,
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: Theme.secondaryBackgroundColor,
  },
  keyboard: {
    zIndex: 1,
    outlineWidth: 2,
    outlineStyle: 'solid',
    outlineColor: Theme.primaryTextColor,
    outlineOffset: -2,
  },
});

export const getCellId = (idPrefix: string, program: ProgramModel) => idPrefix + program.getId();

export function ProgramCell({
  program,
  settings: { theme, lockedContentTitle, idPrefix, onPress },
  left,
  width: timeWidth,
  phase,
  isSelected,
  hasKeyboard,
}: ProgramCellProps) {
  const [isHovered, setHovered] = useState(false);
  const width = hasKeyboard ? Math.max(timeWidth, LEAST_WIDTH_WITH_KEYBOARD) : timeWidth;
  const { data } = program;
  const marks = data.icons?.length ? data.icons : undefined;
  const title = data.isLocked ? lockedContentTitle : data.name;
  const time = `${getHoursAndMinutes(data.start)} – ${getHoursAndMinutes(data.end)}`;
  const isShort = width < LEAST_TITLE_WIDTH;
  const isUnfolded = isShort && isHovered;
  const room = isUnfolded ? LEAST_WIDTH_WITH_KEYBOARD : width;
  const texts =
    isShort && !isUnfolded ? null : (
      <HeldInView left={left} width={room} sidebarWidth={theme.sidebar.container.width}>
        <LightText
          style={[
            theme.cell.title,
            phase === 'past' && styles.past,
            hasKeyboard && theme.cell.focusedTitle,
            data.isLocked && theme.cell.lockedTitle,
          ]}
        >
          {title}
        </LightText>
        <LightText
          style={[
            theme.cell.description,
            styles.details,
            hasKeyboard && theme.cell.focusedDescription,
          ]}
          pictures={marks?.map((icon, index) => (
            <Picture key={data.iconsAsString?.[index]} source={icon} box={theme.cell.icon} />
          ))}
        >
          {room < LEAST_TIME_WIDTH ? null : time}
        </LightText>
      </HeldInView>
    );
  return (
    <LightPressArea
      id={getCellId(idPrefix, program)}
      role="gridcell"
      label={`${title}, ${data.channelname}, ${time}`}
      onPress={() => onPress(program)}
      hoverStyle={isSelected ? undefined : styles.hovered}
      onHover={isShort || isHovered ? setHovered : undefined}
      pressedStyle={theme.cell.selectedContainer}
      style={[
        styles.cell,
        { left, width },
        phase === 'running' && theme.cell.activeContainer,
        isSelected && theme.cell.selectedContainer,
        hasKeyboard && styles.keyboard,
        width > timeWidth && styles.unfolded,
        isUnfolded && styles.raised,
      ]}
    >
      {isUnfolded ? <LightView style={styles.card}>{texts}</LightView> : texts}
    </LightPressArea>
  );
}
