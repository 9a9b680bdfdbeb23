import { isPlatformWeb } from '../../../runtime/flags';

interface Lines {
  withSubtitle: number;
  alone: number;
}

type LinesOfTile = Record<'highlighted' | 'plain', Lines>;

const ON_WEB: Record<'portrait' | 'other', LinesOfTile> = {
  portrait: {
    highlighted: { withSubtitle: 5, alone: 11 },
    plain: { withSubtitle: 4, alone: 8 },
  },
  other: {
    highlighted: { withSubtitle: 3, alone: 6 },
    plain: { withSubtitle: 2, alone: 5 },
  },
};

const ON_DEVICES: typeof ON_WEB = {
  portrait: {
    highlighted: { withSubtitle: 4, alone: 9 },
    plain: { withSubtitle: 3, alone: 5 },
  },
  other: {
    highlighted: { withSubtitle: 3, alone: 7 },
    plain: { withSubtitle: 2, alone: 3 },
  },
};

const LINES = isPlatformWeb ? ON_WEB : ON_DEVICES;

/** How many lines the title of a custom tile may take, and its subtitle as many again. */
export function getNumberOfLines(
  orientation: string | undefined,
  displayOver: boolean,
  isHighlighted: boolean,
  subtitleLength: number,
): number {
  if (!displayOver) return 1;
  const lines = LINES[orientation === 'portrait' ? 'portrait' : 'other'];
  return lines[isHighlighted ? 'highlighted' : 'plain'][
    subtitleLength > 0 ? 'withSubtitle' : 'alone'
  ];
}
