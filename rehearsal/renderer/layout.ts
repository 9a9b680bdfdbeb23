// React Native's layout engine is Yoga; here it runs as WebAssembly, from the same source.
import Yoga, { Direction, Edge, Errata, PositionType, type Node as YogaNode } from 'yoga-layout';
import type { Device } from '../phone/device.ts';
import type { ShadowNode } from './shadowTree.ts';
import { measureInput, measureText } from './textSize.ts';
import { setStyle } from './yogaStyle.ts';

const INPUT = /TextInput/;
const SIDES = { top: Edge.Top, right: Edge.Right, bottom: Edge.Bottom, left: Edge.Left };

/** Views whose size or room native code decides. */
function setNativeStyle(yoga: YogaNode, node: ShadowNode, device: Device): void {
  const { viewName } = node.family;
  // ModalHostViewComponentDescriptor.h
  if (viewName === 'ModalHostView' || viewName === 'RCTModalHostView') {
    yoga.setPositionType(PositionType.Absolute);
    yoga.setWidth(device.size.width);
    yoga.setHeight(device.size.height);
  }
  // RNCSafeAreaViewShadowNode.cpp, for a view without room of its own.
  if (viewName === 'RNCSafeAreaView') {
    const edges = (node.props.edges ?? {}) as Partial<Record<keyof typeof SIDES, string>>;
    for (const [side, edge] of Object.entries(SIDES)) {
      const name = side as keyof typeof SIDES;
      if (edges[name] !== 'off') yoga.setPadding(edge, device.insets[name]);
    }
  }
}

function build(node: ShadowNode, config: ReturnType<typeof Yoga.Config.create>, device: Device) {
  const yoga = Yoga.Node.createWithConfig(config);
  setStyle(yoga, node.props);
  setNativeStyle(yoga, node, device);
  if (node.family.viewName === 'RCTText') {
    yoga.setMeasureFunc((width, mode) => measureText(node, width, mode));
  } else if (INPUT.test(node.family.viewName)) {
    yoga.setMeasureFunc((width) => measureInput(node, width));
  } else {
    node.children.forEach((child, index) => {
      yoga.insertChild(build(child, config, device), index);
    });
  }
  return yoga;
}

function readFrames(node: ShadowNode, yoga: YogaNode): void {
  const { left, top, width, height } = yoga.getComputedLayout();
  node.family.frame = { x: left, y: top, width, height };
  for (let index = 0; index < yoga.getChildCount(); index += 1) {
    const child = node.children[index];
    if (child) readFrames(child, yoga.getChild(index));
  }
}

/** Gives each view its place, as the phone would. */
export function layOut(nodes: ShadowNode[], device: Device): void {
  const config = Yoga.Config.create();
  config.setErrata(Errata.All);
  config.setPointScaleFactor(device.model.scale);
  const { width, height } = device.size;
  for (const node of nodes) {
    const root = Yoga.Node.createWithConfig(config);
    root.setWidth(width);
    root.setHeight(height);
    const yoga = build(node, config, device);
    root.insertChild(yoga, 0);
    root.calculateLayout(width, height, Direction.LTR);
    readFrames(node, yoga);
    root.freeRecursive();
  }
  config.free();
}
