import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node as YogaNode,
} from 'yoga-layout';
import type { Props } from './shadowTree.ts';

type Length = number | 'auto' | `${number}%`;
type Enumeration = Record<string, unknown>;

const EDGES: Record<string, Edge> = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Start: Edge.Start,
  End: Edge.End,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
};
const INSETS: Record<string, Edge> = {
  inset: Edge.All,
  start: Edge.Start,
  end: Edge.End,
  left: Edge.Left,
  top: Edge.Top,
  right: Edge.Right,
  bottom: Edge.Bottom,
};
const GAPS: Record<string, Gutter> = {
  gap: Gutter.All,
  rowGap: Gutter.Row,
  columnGap: Gutter.Column,
};

const LENGTHS = {
  width: 'setWidth',
  height: 'setHeight',
  minWidth: 'setMinWidth',
  minHeight: 'setMinHeight',
  maxWidth: 'setMaxWidth',
  maxHeight: 'setMaxHeight',
  flexBasis: 'setFlexBasis',
} as const;
const NUMBERS = {
  flex: 'setFlex',
  flexGrow: 'setFlexGrow',
  flexShrink: 'setFlexShrink',
  aspectRatio: 'setAspectRatio',
} as const;
const KEYWORDS = {
  flexDirection: ['setFlexDirection', FlexDirection],
  flexWrap: ['setFlexWrap', { ...Wrap, Nowrap: Wrap.NoWrap }],
  justifyContent: ['setJustifyContent', Justify],
  alignItems: ['setAlignItems', Align],
  alignSelf: ['setAlignSelf', Align],
  alignContent: ['setAlignContent', Align],
  position: ['setPositionType', PositionType],
  display: ['setDisplay', Display],
  overflow: ['setOverflow', Overflow],
  boxSizing: ['setBoxSizing', BoxSizing],
} satisfies Record<string, [keyof YogaNode, Enumeration]>;

/** "row-reverse" is RowReverse. */
const toMember = (keyword: string) =>
  keyword.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase());

function readLength(value: unknown): Length | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  if (typeof value !== 'string') return undefined;
  if (value === 'auto' || /^-?[\d.]+%$/.test(value)) return value as Length;
  return /^-?[\d.]+$/.test(value) ? Number(value) : undefined;
}

const isNumber = (value: unknown): value is number => typeof value === 'number';

/** The style comes flat among the props of a view. */
export function setStyle(yoga: YogaNode, props: Props): void {
  for (const [name, edge] of Object.entries(EDGES)) {
    const margin = readLength(props[`margin${name}`]);
    if (margin !== undefined) yoga.setMargin(edge, margin);
    const padding = readLength(props[`padding${name}`]);
    if (padding !== undefined && padding !== 'auto') yoga.setPadding(edge, padding);
    const border = props[`border${name}Width`];
    if (isNumber(border)) yoga.setBorder(edge, border);
  }
  for (const [name, edge] of Object.entries(INSETS)) {
    const inset = readLength(props[name]);
    if (inset !== undefined && inset !== 'auto') yoga.setPosition(edge, inset);
  }
  for (const [name, gutter] of Object.entries(GAPS)) {
    const gap = readLength(props[name]);
    if (gap !== undefined && gap !== 'auto') yoga.setGap(gutter, gap);
  }
  for (const [name, setter] of Object.entries(LENGTHS)) {
    const length = readLength(props[name]);
    if (length !== undefined) (yoga[setter] as (value: Length) => void)(length);
  }
  for (const [name, setter] of Object.entries(NUMBERS)) {
    const value = Number(props[name] ?? Number.NaN);
    if (Number.isFinite(value)) yoga[setter](value);
  }
  for (const [name, [setter, members]] of Object.entries(KEYWORDS)) {
    const keyword = props[name];
    if (typeof keyword !== 'string') continue;
    const member = (members as Enumeration)[toMember(keyword)];
    if (member !== undefined) (yoga[setter as keyof YogaNode] as (value: unknown) => void)(member);
  }
}
