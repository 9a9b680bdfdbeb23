/** Drawn pictures, the least recently used ones leaving first. */
export function createPictureCache(limitInBytes: number) {
  // A Map keeps insertion order, so removing and setting a picture again moves it to the end, and
  // the least recently used stays in front.
  const pictures = new Map<string, Uint8Array>();
  let size = 0;
  return {
    get(key: string): Uint8Array | undefined {
      const picture = pictures.get(key);
      if (picture) {
        pictures.delete(key);
        pictures.set(key, picture);
      }
      return picture;
    },
    set(key: string, picture: Uint8Array) {
      size += picture.length - (pictures.get(key)?.length ?? 0);
      pictures.delete(key);
      pictures.set(key, picture);
      for (const [oldest, { length }] of pictures) {
        // The picture just stored stays, even if it alone exceeds the limit.
        if (size <= limitInBytes || oldest === key) break;
        pictures.delete(oldest);
        size -= length;
      }
    },
  };
}
