import { isModal } from './place.ts';
import type { Renderer } from './renderer.ts';
import type { ShadowNode } from './shadowTree.ts';

const ORIENTATIONS = ['portrait', 'landscape'];
/** Until one that fades or slides has gone. */
const ANIMATION = 300;

/** Windows of their own, which native code opens and closes (RCTModalHostViewComponentView.mm). */
export class Modals {
  private readonly open = new Set<number>();
  private readonly renderer: Renderer;

  constructor(renderer: Renderer) {
    this.renderer = renderer;
  }

  /** After each change of what is drawn. */
  follow(): void {
    const drawn = [...this.renderer.tree.nodes].filter(isModal);
    const tags = new Set(drawn.map(({ family }) => family.tag));
    for (const tag of this.open) if (!tags.has(tag)) this.open.delete(tag);
    for (const node of drawn) {
      const { tag } = node.family;
      const isVisible = node.props.visible !== false;
      if (isVisible && !this.open.has(tag)) {
        this.open.add(tag);
        this.checkOrientations(node);
      }
      if (!isVisible && this.open.delete(tag)) this.dismiss(node);
    }
  }

  /**
   * The system takes upright where none is named, and ends an app that may only lie, as on an iPad
   * (RCTFabricModalHostViewController.mm).
   */
  private checkOrientations({ props, family }: ShadowNode): void {
    const named = (props.supportedOrientations ?? []) as string[];
    const missing = ORIENTATIONS.filter((orientation) => !named.includes(orientation));
    if (missing.length === 0) return;
    const name = String(props.testID ?? family.tag);
    this.renderer.journal.fault(`The modal ${name} doesn't name ${missing.join(' and ')}`);
  }

  /** React keeps a closed one until it hears of its end. Android takes it away at once, unheard. */
  private dismiss(node: ShadowNode): void {
    const { tree, device } = this.renderer;
    if (device.model.system !== 'ios') return;
    const isAnimated = (node.props.animationType ?? 'none') !== 'none';
    setTimeout(
      () => {
        if (tree.find(node.family.tag)) this.renderer.send(node, 'topDismiss');
      },
      isAnimated ? ANIMATION : 0,
    );
  }
}
