import { isModal } from './place.ts';
import type { Renderer } from './renderer.ts';
import { isWithin, type ShadowNode } from './shadowTree.ts';

const ORIENTATIONS = ['portrait', 'landscape'];
/** Until one that fades or slides has gone. */
const ANIMATION = 300;

const describe = ({ props, family }: ShadowNode) => `The modal ${props.testID ?? family.tag}`;

/** Windows of their own, which native code opens and closes (RCTModalHostViewComponentView.mm). */
export class Modals {
  private readonly open = new Map<number, ShadowNode>();
  /** Those that still fade or slide away. */
  private readonly closing = new Set<ShadowNode>();
  private readonly renderer: Renderer;

  constructor(renderer: Renderer) {
    this.renderer = renderer;
  }

  /** After each change of what is drawn. */
  follow(): void {
    const drawn = [...this.renderer.tree.nodes].filter(isModal);
    const wanted = drawn.filter(({ props }) => props.visible !== false);
    const tags = new Set(wanted.map(({ family }) => family.tag));
    for (const [tag, node] of this.open) if (!tags.has(tag)) this.close(node);
    for (const node of wanted) {
      const { tag } = node.family;
      if (!this.open.has(tag)) {
        this.checkOrientations(node);
        this.checkRoom(node);
      }
      this.open.set(tag, node);
    }
  }

  /** An iPhone shows none beside another one, only above it, and never asks again. */
  private checkRoom(node: ShadowNode): void {
    if (this.renderer.device.model.system !== 'ios') return;
    const others = [...this.open.values(), ...this.closing];
    const other = others.find((one) => !isWithin(node, this.renderer.tree.current(one)));
    if (other) this.renderer.journal.fault(`${describe(node)} opens beside ${describe(other)}`);
  }

  /**
   * The system takes upright where none is named, and ends an app that may only lie, as on an iPad
   * (RCTFabricModalHostViewController.mm).
   */
  private checkOrientations(node: ShadowNode): void {
    const named = (node.props.supportedOrientations ?? []) as string[];
    const missing = ORIENTATIONS.filter((orientation) => !named.includes(orientation));
    if (missing.length === 0) return;
    this.renderer.journal.fault(`${describe(node)} doesn't name ${missing.join(' and ')}`);
  }

  /** React keeps a closed one until it hears of its end. Android takes it away at once, unheard. */
  private close(node: ShadowNode): void {
    const { tree, device } = this.renderer;
    const { tag } = node.family;
    this.open.delete(tag);
    if (device.model.system !== 'ios') return;
    const isAnimated = (node.props.animationType ?? 'none') !== 'none';
    if (isAnimated) this.closing.add(node);
    setTimeout(
      () => {
        this.closing.delete(node);
        const kept = tree.find(tag);
        if (kept) this.renderer.send(kept, 'topDismiss');
      },
      isAnimated ? ANIMATION : 0,
    );
  }
}
