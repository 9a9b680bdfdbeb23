import { clamp, findScrollSpeed } from './slots';

interface HeldRowInput {
  /** Where the row stood in the list, and the pointer on the screen, when the drag began. */
  top: number;
  pageY: number;
  rowHeight: number;
  count: number;
  /** What the list shows at any moment. */
  view: { offset: number; size: number };
  scrollTo: (offset: number) => void;
  moveRow: (top: number) => void;
  /** The row has come over another place. */
  onSlot: (slot: number) => void;
}

/** After a pause between two frames the list must not jump. */
const LONGEST_FRAME = 50;

/** Has the dragged row follow the pointer, and the list scroll while the row is near an edge. */
export class HeldRow {
  /** The place that it is over. */
  slot: number;
  private readonly input: HeldRowInput;
  private readonly firstOffset: number;
  private pageY: number;
  private frame: number | undefined;
  private lastFrame = 0;

  constructor(input: HeldRowInput) {
    this.input = input;
    this.firstOffset = input.view.offset;
    this.pageY = input.pageY;
    this.slot = Math.round(input.top / input.rowHeight);
  }

  follow(pageY: number): void {
    this.pageY = pageY;
    this.place();
    if (this.frame === undefined && this.getSpeed() !== 0) {
      this.lastFrame = performance.now();
      this.frame = requestAnimationFrame(this.scroll);
    }
  }

  release(): void {
    if (this.frame !== undefined) cancelAnimationFrame(this.frame);
    this.frame = undefined;
  }

  /** Where the pointer has the row, be that within the list or not. */
  private get wantedTop(): number {
    const { top, pageY, view } = this.input;
    return top + this.pageY - pageY + view.offset - this.firstOffset;
  }

  private getSpeed(): number {
    const { view, rowHeight } = this.input;
    return findScrollSpeed(this.wantedTop - view.offset, rowHeight, view.size);
  }

  private place(): void {
    const { rowHeight, count, view, moveRow, onSlot } = this.input;
    const seen = clamp(this.wantedTop, view.offset, view.offset + view.size - rowHeight);
    const top = clamp(seen, 0, (count - 1) * rowHeight);
    moveRow(top);
    const slot = Math.round(top / rowHeight);
    if (slot === this.slot) return;
    this.slot = slot;
    onSlot(slot);
  }

  private readonly scroll = (now: number): void => {
    const { view, count, rowHeight, scrollTo } = this.input;
    // A frame may have begun before the move that asked for it.
    const time = clamp(now - this.lastFrame, 0, LONGEST_FRAME);
    this.lastFrame = now;
    const speed = this.getSpeed();
    const last = Math.max(count * rowHeight - view.size, 0);
    if (speed === 0 || (speed > 0 ? view.offset >= last : view.offset <= 0)) {
      this.frame = undefined;
      return;
    }
    const offset = clamp(view.offset + (speed * time) / 1000, 0, last);
    // Not when the list tells so, which is a frame later: the row would tremble.
    view.offset = offset;
    scrollTo(offset);
    this.place();
    this.frame = requestAnimationFrame(this.scroll);
  };
}
