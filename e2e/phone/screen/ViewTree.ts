import { isDeepStrictEqual } from "node:util";
import type { Engine } from "../engine/javaScriptEngine";
import { type Drawing, describeView, type ViewState } from "./appearance";
import { type Frame, Layout, type ShadowNode } from "./layout";
import { getPropsAddedByAndroid } from "./propsAddedByAndroid";

type Props = Record<string, unknown>;
type Size = { width: number; height: number };

interface Screen {
  draw(changes: Changes): void;
  command(tag: number, name: string, args: unknown[]): void;
}

/** The props and state from which a view was last drawn. */
interface Drawn {
  props: Props;
  state: ViewState;
}

const MODAL = "RCTModalHostView";

const FULL_PRIORITY = { default: 32, discrete: 2, continuous: 8, idle: 268435456 };
/**
 * The two results of `compareDocumentPosition`: the second view is inside the first one, or it isn't. Callers don't
 * need to know more.
 */
const [WITHIN, ELSEWHERE] = [16, 1];
const DISCRETE = /^top(Touch|Click|Change|KeyPress|SubmitEditing|Focus|Blur)/;

export interface Changes {
  /** `null` for views that no longer exist. */
  views: Record<number, Drawing | null>;
  children: Record<number, number[]>;
}

function holds(node: ShadowNode, tag: number): boolean {
  return node.tag === tag || node.children.some((child) => holds(child, tag));
}

/** Simulates the native side of React's renderer, which shows all views. */
export class ViewTree {
  /** Props that Reanimated has set. They stay after the end of the animation. */
  readonly animated = new Map<number, { props: Props; at: number }>();
  /** Views with a CSS animation that never ends. Other CSS animations finish immediately. */
  readonly endless = new Set<number>();
  /**
   * Props that `setNativeProps` or React Native's `Animated` has set. React overrides them when it changes the same
   * props.
   */
  private readonly changed = new Map<number, { props: Props; base: Props }>();
  readonly scrolled = new Map<number, { x: number; y: number }>();
  private roots: ShadowNode[] = [];
  private readonly nodes = new Map<number, ShadowNode>();
  private readonly parents = new Map<number, number>();
  private readonly merged = new Map<number, { base: Props; own?: Props; extra?: Props; props: Props }>();
  private readonly frames = new Map<number, string>();
  private readonly ownProps = new WeakMap<Props, Props | undefined>();
  private readonly hosts = new Map<string, { tag: number; size: Props }>();
  private drawn = new Map<number, Drawn>();
  private orders = new Map<number, string>();
  private readonly layout = new Layout((node) => this.getProps(node));
  emitToWorklets: (tag: number, event: string, value: Props) => void = () => {};
  private handleEvent: (handle: unknown, type: string, event: unknown) => void = () => {};
  private priority = FULL_PRIORITY.default;
  private isDrawing = false;
  /** The props of a modal window, which is as large as the screen. */
  private fullSize: Props;

  constructor(
    private readonly engine: Engine,
    private size: Size,
    private readonly fontScale: number,
    private readonly screen: Screen,
  ) {
    this.fullSize = { ...size, position: "absolute" };
    engine.nativeFabricUIManager = this.createManager();
  }

  resize(size: Size): void {
    this.size = size;
    this.fullSize = { ...size, position: "absolute" };
    this.update();
  }

  /** Calculates the new layout immediately, and draws the changes shortly afterwards. */
  update(): void {
    this.layout.calculate(this.roots, this.size.width, this.size.height);
    if (this.findHosts()) {
      this.layout.calculate(this.roots, this.size.width, this.size.height);
    }
    if (!this.isDrawing) {
      this.isDrawing = true;
      setImmediate(() => {
        this.isDrawing = false;
        this.draw();
      });
    }
  }

  animate(tag: number, props: Props): void {
    this.animated.set(tag, { props: { ...this.animated.get(tag)?.props, ...props }, at: performance.now() });
  }

  change(tag: number, props: Props): void {
    const base = this.nodes.get(tag)?.props ?? {};
    this.changed.set(tag, { props: { ...this.changed.get(tag)?.props, ...props }, base });
  }

  getNode(tag: number): ShadowNode | undefined {
    return this.nodes.get(tag);
  }

  getParent(tag: number): number | undefined {
    return this.parents.get(tag);
  }

  /** Returns a view's size, and its position relative to the top left corner of the window. */
  getPlace(tag: number): Frame {
    const { width, height, ...corner } = this.layout.getFrame(tag);
    let { left, top } = corner;
    for (let parent = this.parents.get(tag); parent; parent = this.parents.get(parent)) {
      const frame = this.layout.getFrame(parent);
      const { x = 0, y = 0 } = this.scrolled.get(parent) ?? {};
      left += frame.left - x;
      top += frame.top - y;
    }
    return { left, top, width, height };
  }

  getFrame(tag: number): Frame {
    return this.layout.getFrame(tag);
  }

  getSize(): Size {
    return this.size;
  }

  findNodes(name: string): ShadowNode[] {
    return [...this.nodes.values()].filter((node) => node.name === name);
  }

  /** Sends a command to a view once the view has been drawn. */
  command(tag: number, name: string, args: unknown[]): void {
    setImmediate(() => this.screen.command(tag, name, [...args]));
  }

  /** Sends a view's event to React, and to the JavaScript engine that runs animations. */
  emit(tag: number, type: string, event: Props): void {
    this.emitToWorklets(tag, type.replace(/^top/, "on"), event);
    const node = this.nodes.get(tag);
    // React has to know when a finger is lifted, even if the app has removed the touched view in the meantime.
    // Otherwise, it ignores the next touch.
    if (node || type.startsWith("topTouch")) {
      this.priority = DISCRETE.test(type) ? FULL_PRIORITY.discrete : FULL_PRIORITY.default;
      const copy = this.engine.JSON.parse(JSON.stringify({ ...event, target: tag }));
      this.handleEvent(node?.handle ?? null, type, copy);
      this.priority = FULL_PRIORITY.default;
    }
  }

  /** The functions with which the app measures, compares and changes views directly. */
  readonly module: Record<string, unknown> = {
    linkRootNode: () => ({}),
    compareDocumentPosition: ({ tag }: ShadowNode, other: ShadowNode) =>
      this.nodes.get(tag)?.children.some((child) => holds(child, other.tag)) ? WITHIN : ELSEWHERE,
    measure: ({ tag }: ShadowNode, callback: (...place: number[]) => void) => {
      const frame = this.layout.getFrame(tag);
      const { left, top, width, height } = this.getPlace(tag);
      callback(frame.left, frame.top, width, height, left, top);
    },
    setNativeProps: ({ tag }: ShadowNode, props: Props) => {
      this.change(tag, props);
      this.update();
    },
  };

  private createManager(): object {
    const copy = (node: ShadowNode, changes: Partial<ShadowNode>) => ({ ...node, ...changes });
    const merge = (node: ShadowNode, props: Props) => ({ ...node.props, ...props });
    return {
      createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown) => ({
        // React Native Worklets recognizes native objects by this key, and doesn't copy them.
        REANIMATED_MAGIC_KEY: true,
        tag,
        name,
        props: props ?? {},
        children: [],
        handle,
      }),
      cloneNodeWithNewChildren: (node: ShadowNode) => copy(node, { children: [] }),
      cloneNodeWithNewProps: (node: ShadowNode, props: Props) => copy(node, { props: merge(node, props) }),
      cloneNodeWithNewChildrenAndProps: (node: ShadowNode, props: Props) =>
        copy(node, { props: merge(node, props), children: [] }),
      createChildSet: () => [],
      appendChild: (parent: ShadowNode, child: ShadowNode) => void parent.children.push(child),
      appendChildToSet: (set: ShadowNode[], child: ShadowNode) => void set.push(child),
      completeRoot: (_root: number, children: ShadowNode[]) => {
        this.roots = children;
        this.update();
      },
      registerEventHandler: (handler: typeof this.handleEvent) => {
        this.handleEvent = handler;
      },
      dispatchCommand: ({ tag }: ShadowNode, name: string, args: unknown[]) => this.command(tag, name, args),
      setIsJSResponder() {},
      sendAccessibilityEvent() {},
      findShadowNodeByTag_DEPRECATED: (tag: number) => this.nodes.get(tag) ?? null,
      unstable_getCurrentEventPriority: () => this.priority,
      unstable_DefaultEventPriority: FULL_PRIORITY.default,
      unstable_DiscreteEventPriority: FULL_PRIORITY.discrete,
      unstable_ContinuousEventPriority: FULL_PRIORITY.continuous,
      unstable_IdleEventPriority: FULL_PRIORITY.idle,
    };
  }

  /** Combines the props from React with those from animations and from the phone itself. */
  private getProps(node: ShadowNode): Props {
    const own = this.getOwnProps(node);
    const extra = this.animated.get(node.tag)?.props ?? this.getChanged(node);
    if (!own && !extra) {
      return node.props;
    }
    const known = this.merged.get(node.tag);
    if (known?.base === node.props && known.own === own && known.extra === extra) {
      return known.props;
    }
    const props = { ...node.props, ...own, ...extra };
    this.merged.set(node.tag, { base: node.props, own, extra, props });
    return props;
  }

  private getChanged({ tag, props }: ShadowNode): Props | undefined {
    const changed = this.changed.get(tag);
    if (changed && changed.base !== props) {
      const left = Object.entries(changed.props).filter(([name]) => changed.base[name] === props[name]);
      this.changed.set(tag, { props: Object.fromEntries(left), base: props });
    }
    return this.changed.get(tag)?.props;
  }

  private getOwnProps({ name, props }: ShadowNode): Props | undefined {
    if (name === "PortalView") {
      return this.hosts.get(String(props.hostName))?.size;
    }
    if (name === MODAL) {
      return this.fullSize;
    }
    if (!this.ownProps.has(props)) {
      this.ownProps.set(props, getPropsAddedByAndroid(name, props, this.fontScale));
    }
    return this.ownProps.get(props);
  }

  /**
   * Finds the hosts of all portals. Returns whether a host is new or has a new size. If so, the layout has to be
   * calculated again, because a portal is as large as its host.
   */
  private findHosts(): boolean {
    let isChanged = false;
    this.nodes.clear();
    const visit = (node: ShadowNode) => {
      this.nodes.set(node.tag, node);
      if (node.name === "PortalHostView") {
        const { width, height } = this.layout.getFrame(node.tag);
        const known = this.hosts.get(String(node.props.name));
        if (known?.tag !== node.tag || known.size.width !== width || known.size.height !== height) {
          const size = { position: "absolute", width, height };
          this.hosts.set(String(node.props.name), { tag: node.tag, size });
          isChanged = true;
        }
      }
      node.children.forEach(visit);
    };
    this.roots.forEach(visit);
    return isChanged;
  }

  private draw(): void {
    const changes: Changes = { views: {}, children: {} };
    const drawn = new Map<number, Drawn>();
    const children = new Map<number, number[]>([[0, []]]);
    const listChildren = (tag: number) => children.get(tag) ?? children.set(tag, []).get(tag) ?? [];
    const visit = (node: ShadowNode, ownParent: number, isParentTouchable: boolean) => {
      const { tag, name } = node;
      const parent = name === MODAL ? 0 : ownParent;
      const props = this.getProps(node);
      const pointerEvents = name.startsWith("Portal") ? "box-none" : props.pointerEvents;
      const isTouchable = isParentTouchable && pointerEvents !== "none";
      const frame = this.layout.getFrame(tag);
      const state = {
        ...frame,
        canTouch: isTouchable && pointerEvents !== "box-none",
        // Phones detach inactive screens.
        isDetached: name === "RNSScreen" && props.activityState === 0,
        isEndless: this.endless.has(tag),
        textScale: this.layout.getTextScale(node),
      };
      const before = this.drawn.get(tag);
      if (!before && name === "AndroidTextInput" && props.autoFocus) {
        this.command(tag, "focus", []);
      }
      if (before?.props !== props || !isDeepStrictEqual(before.state, state)) {
        changes.views[tag] = describeView(node, props, state);
      }
      drawn.set(tag, { props, state });
      this.parents.set(tag, parent);
      listChildren(parent).push(tag);
      this.emitLayout(node, frame);
      const host = name === "PortalView" ? this.hosts.get(String(props.hostName))?.tag : undefined;
      listChildren(tag);
      // On Android, the user can't touch the content of a portal whose host has no height.
      const isInBounds = host ? this.layout.getFrame(host).height > 0 : isTouchable;
      for (const child of node.children) {
        visit(child, host ?? tag, isInBounds && pointerEvents !== "box-only");
      }
    };
    for (const root of this.roots) {
      visit(root, 0, true);
    }
    for (const tag of this.drawn.keys()) {
      if (!drawn.has(tag)) {
        changes.views[tag] = null;
        for (const known of [
          this.parents,
          this.animated,
          this.changed,
          this.merged,
          this.frames,
          this.endless,
        ]) {
          known.delete(tag);
        }
      }
    }
    const orders = new Map([...children].map(([tag, tags]) => [tag, tags.join()]));
    for (const [tag, tags] of children) {
      if (this.orders.get(tag) !== orders.get(tag)) {
        changes.children[tag] = tags;
      }
    }
    this.drawn = drawn;
    this.orders = orders;
    if (Object.keys(changes.views).length + Object.keys(changes.children).length > 0) {
      this.screen.draw(changes);
    }
  }

  private emitLayout({ tag, props }: ShadowNode, { left, top, width, height }: Frame): void {
    if (props.onLayout) {
      const frame = [left, top, width, height].join();
      if (this.frames.get(tag) !== frame) {
        this.frames.set(tag, frame);
        setImmediate(() => this.emit(tag, "topLayout", { layout: { x: left, y: top, width, height } }));
      }
    }
  }
}
