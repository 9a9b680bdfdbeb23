import { MeasureMode } from 'yoga-layout';
import { type Props, readText, type ShadowNode } from './shadowTree.ts';

// Of the app's font, on average. Letters of their own widths would change no press.
const LETTER_WIDTH = 0.52;
const LINE_HEIGHT = 1.2;
const SYSTEM_FONT_SIZE = 14;

const numberOr = (value: unknown, usual: number) => (typeof value === 'number' ? value : usual);

function addWidths(node: ShadowNode, inherited: number): number {
  const size = numberOr(node.props.fontSize, inherited);
  if (node.family.viewName === 'RCTRawText') return readText(node).length * size * LETTER_WIDTH;
  return node.children.reduce((sum, child) => sum + addWidths(child, size), 0);
}

function largestSize(node: ShadowNode, inherited: number): number {
  const size = numberOr(node.props.fontSize, inherited);
  return Math.max(size, ...node.children.map((child) => largestSize(child, size)));
}

const findLineHeight = ({ lineHeight }: Props, fontSize: number) =>
  numberOr(lineHeight, fontSize * LINE_HEIGHT);

/** Room that a text takes, with its lines broken anywhere. */
export function measureText(node: ShadowNode, width: number, mode: MeasureMode) {
  const fontSize = largestSize(node, SYSTEM_FONT_SIZE);
  const whole = addWidths(node, SYSTEM_FONT_SIZE);
  const isFree = mode === MeasureMode.Undefined;
  const breaks = readText(node).split('\n').length;
  const needed = isFree || width <= 0 ? breaks : Math.max(breaks, Math.ceil(whole / width));
  const lines = Math.min(needed, numberOr(node.props.numberOfLines, 0) || needed);
  return {
    width: mode === MeasureMode.Exactly ? width : isFree ? whole : Math.min(whole, width),
    height: lines * findLineHeight(node.props, fontSize),
  };
}

/** A field for text is as high as one line of it. */
export const measureInput = (node: ShadowNode, width: number) => ({
  width,
  height: findLineHeight(node.props, numberOr(node.props.fontSize, SYSTEM_FONT_SIZE)),
});
