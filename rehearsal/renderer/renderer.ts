// The native half of React Native's renderer, after UIManagerBinding.cpp.

import { readRendererNames } from '../native/sources.ts';
import type { Device } from '../phone/device.ts';
import type { Journal } from '../phone/journal.ts';
import { runCommand } from './commands.ts';
import { createDom } from './dom.ts';
import { layOut } from './layout.ts';
import { Modals } from './modals.ts';
import { findPlace } from './place.ts';
import { makeFamily, makeNode, type Props, type ShadowNode, ShadowTree } from './shadowTree.ts';

type Dispatch = (instanceHandle: unknown, type: string, payload: object) => void;
/** They leave the layout as it is. */
const DRAWN_ONLY = new Set(['transform', 'opacity', 'zIndex']);

type ChildSet = ShadowNode[];

export class Renderer {
  readonly tree = new ShadowTree();
  readonly ui: object;
  readonly dom: object;
  readonly device: Device;
  readonly journal: Journal;
  private dispatch: Dispatch = () => {};
  /** Set by the animations of the native driver. */
  scrolled: (node: ShadowNode, event: object) => void = () => {};
  /** The keyboard has come or gone. */
  keyboardMoved: (isOpen: boolean) => void = () => {};
  private readonly modals = new Modals(this);
  /** The field that takes what is typed. */
  focused: number | undefined;
  private isLaidOut = true;
  private isReportPlanned = false;
  private readonly reported = new Map<number, string>();

  constructor(device: Device, journal: Journal) {
    this.device = device;
    this.journal = journal;
    this.ui = journal.guard('nativeFabricUIManager', this.createUi(), readRendererNames());
    this.dom = createDom(this);
  }

  send(node: ShadowNode, type: string, payload: object = {}): void {
    const { instanceHandle, tag } = node.family;
    this.dispatch(instanceHandle, type, { target: tag, ...payload });
  }

  /** Props that the app sets past React, and that later copies keep (UIManager.cpp). */
  setProps(node: ShadowNode, props: Props): void {
    const known = this.tree.current(node).props;
    const hasMoved = Object.keys(props).some(
      (name) => !DRAWN_ONLY.has(name) && props[name] !== known[name],
    );
    Object.assign(node.family.direct, props);
    Object.assign(known, props);
    if (hasMoved) this.invalidate();
  }

  /** The field takes what is typed from now on. */
  focus(node: ShadowNode): void {
    if (this.focused === node.family.tag) return;
    const last = this.focused === undefined ? undefined : this.tree.find(this.focused);
    if (last) this.endTyping(last);
    this.focused = node.family.tag;
    this.send(node, 'topFocus');
    this.keyboardMoved(true);
  }

  blur(node: ShadowNode): void {
    if (this.focused !== node.family.tag) return;
    this.focused = undefined;
    this.endTyping(node);
    this.keyboardMoved(false);
  }

  private endTyping(node: ShadowNode): void {
    this.send(node, 'topEndEditing', { text: node.props.text ?? '' });
    this.send(node, 'topBlur');
  }

  /** Native code lays out with each commit; here it waits until somebody asks. */
  layOut(): void {
    if (this.isLaidOut) return;
    this.isLaidOut = true;
    for (const nodes of this.tree.roots.values()) layOut(nodes, this.device);
  }

  invalidate(): void {
    this.isLaidOut = false;
    if (this.isReportPlanned) return;
    this.isReportPlanned = true;
    setTimeout(() => {
      this.isReportPlanned = false;
      this.layOut();
      this.reportLayouts();
    });
  }

  private reportLayouts(): void {
    for (const node of [...this.tree.nodes]) {
      const { tag, frame } = node.family;
      const known = JSON.stringify(frame);
      if (!node.props.onLayout || this.reported.get(tag) === known) continue;
      this.reported.set(tag, known);
      this.send(node, 'topLayout', { layout: { ...frame } });
    }
  }

  private createUi() {
    const copy = ({ family, props }: ShadowNode, children: ShadowNode[], changes: Props = {}) => {
      for (const name of Object.keys(changes)) delete family.direct[name];
      return makeNode(family, { ...props, ...changes, ...family.direct }, children);
    };
    const place = (node: ShadowNode) => findPlace(this, node);
    return {
      createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown) =>
        makeNode(makeFamily(tag, name, handle), props ?? {}, []),
      cloneNodeWithNewChildren: (node: ShadowNode, children: ShadowNode[] = []) =>
        copy(node, [...children]),
      cloneNodeWithNewProps: (node: ShadowNode, props: Props) => copy(node, node.children, props),
      cloneNodeWithNewChildrenAndProps: (
        node: ShadowNode,
        first: ShadowNode[] | Props,
        second?: Props,
      ) => (Array.isArray(first) ? copy(node, [...first], second) : copy(node, [], first)),
      appendChild(parent: ShadowNode, child: ShadowNode) {
        parent.children.push(child);
        return parent;
      },
      createChildSet: (): ChildSet => [],
      appendChildToSet: (set: ChildSet, child: ShadowNode) => void set.push(child),
      completeRoot: (rootTag: number, set: ChildSet) => {
        this.tree.show(rootTag, set);
        this.modals.follow();
        this.invalidate();
      },
      registerEventHandler: (handler: Dispatch) => {
        this.dispatch = handler;
      },
      measure: (node: ShadowNode, done: (...numbers: number[]) => void) => {
        const { x, y, width, height, pageX, pageY } = place(node);
        done(x, y, width, height, pageX, pageY);
      },
      measureInWindow: (node: ShadowNode, done: (...numbers: number[]) => void) => {
        const { width, height, pageX, pageY } = place(node);
        done(pageX, pageY, width, height);
      },
      measureLayout: (
        node: ShadowNode,
        relativeTo: ShadowNode,
        _fail: () => void,
        done: (...numbers: number[]) => void,
      ) => {
        const [own, other] = [place(node), place(relativeTo)];
        done(own.pageX - other.pageX, own.pageY - other.pageY, own.width, own.height);
      },
      getBoundingClientRect: (node: ShadowNode) => {
        const { width, height, pageX, pageY } = place(node);
        return [pageX, pageY, width, height];
      },
      setNativeProps: (node: ShadowNode, props: Props) => this.setProps(node, props),
      dispatchCommand: (node: ShadowNode, name: string, values: unknown[]) => {
        this.journal.note(`command ${node.family.viewName}.${name}(${values.join()})`);
        runCommand(this, this.tree.current(node), name, values, this.journal);
      },
      findShadowNodeByTag_DEPRECATED: (tag: number) => this.tree.find(tag) ?? null,
      // Nothing that a viewer without special needs would notice.
      sendAccessibilityEvent() {},
      configureNextLayoutAnimation() {},
      suspendOnActiveViewTransition() {},
      setIsJSResponder() {},
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268_435_456,
      unstable_getCurrentEventPriority: () => 32,
    };
  }
}
