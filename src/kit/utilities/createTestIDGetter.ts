interface TestIDPlace {
  /** Place of the row or list that the element belongs to. */
  scopeIndex?: number;
  index?: number;
}

/** The test ids of one component: its prefix, the part and where it stands, as in "packshot_title_2_5". */
export const createTestIDGetter =
  (prefix: string) =>
  (part: string, { scopeIndex, index }: TestIDPlace = {}): string =>
    [prefix, part, scopeIndex, index].filter((piece) => piece !== undefined).join('_');
