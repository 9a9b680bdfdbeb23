/** The little of the MP4 file format that cutting and renumbering segments takes. */
export interface Box {
  type: string;
  start: number;
  end: number;
}

/**
 * Four bytes of size, which count the header too, then four of type.
 */
const HEADER = 8;

export function childBoxes(bytes: Buffer, from: number, to: number): Box[] {
  const boxes: Box[] = [];
  for (let start = from; start + HEADER <= to; ) {
    const size = bytes.readUInt32BE(start);
    // A size of 0 would leave start where it is and never end the loop.
    if (size < HEADER) throw new Error(`Box without a size at ${start}`);
    boxes.push({ type: bytes.toString('latin1', start + 4, start + 8), start, end: start + size });
    start += size;
  }
  return boxes;
}

export function findBox(bytes: Buffer, way: string[]): Box {
  // Starting at -8 makes the first search begin at byte 0, as if the whole buffer were one box's
  // contents.
  let found: Box = { type: '', start: -HEADER, end: bytes.length };
  for (const type of way) {
    const child = childBoxes(bytes, found.start + HEADER, found.end).find(
      (box) => box.type === type,
    );
    if (!child) throw new Error(`No box ${way.join('/')}`);
    found = child;
  }
  return found;
}
