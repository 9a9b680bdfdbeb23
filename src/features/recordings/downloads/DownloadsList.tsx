/*
 * Turns download entries into rows and binds the pause, delete and checkbox callbacks of a row to
 * its entry's id. It holds no state: the selection comes in as `selectedIds` and goes out through
 * `setSelectedIds` as a whole new array.
 */
import { DownloadItem } from './DownloadItem';
import type { DownloadEntry } from './downloadStore';

interface DownloadsListProps {
  downloads: readonly DownloadEntry[];
  isEditing: boolean;
  selectedIds: readonly string[];
  setSelectedIds: (ids: string[]) => void;
  togglePause: (id: string) => void;
  deleteById: (id: string) => void;
}

export const DownloadsList = ({
  downloads,
  isEditing,
  selectedIds,
  setSelectedIds,
  togglePause,
  deleteById,
}: DownloadsListProps) =>
  downloads.map(({ id, item, progressPercent, progressText, paused = false }) =>
    id ? (
      <DownloadItem
        key={id}
        item={item}
        progress={progressPercent}
        progressText={progressText}
        isPaused={paused}
        isEditing={isEditing}
        isSelected={selectedIds.includes(id)}
        togglePause={() => togglePause(id)}
        deleteItem={() => deleteById(id)}
        onCheckbox={(isSelected) => {
          // Taking the id out before adding it keeps it in the list once: with ['a', 'b'],
          // checking 'a' again gives ['b', 'a'].
          const others = selectedIds.filter((selected) => selected !== id);
          setSelectedIds(isSelected ? [...others, id] : others);
        }}
      />
    ) : null,
  );
