import type { InputOf } from "../messages";
import type { Phone } from "../Phone";
import type { ViewTree } from "../screen/ViewTree";
import type { Members } from "./createModuleRegistry";

interface Config {
  enabled?: boolean;
  maxDist?: number;
  minDist?: number;
  activeOffsetXStart?: number;
  activeOffsetXEnd?: number;
  activeOffsetYStart?: number;
  activeOffsetYEnd?: number;
  failOffsetXStart?: number;
  failOffsetXEnd?: number;
  failOffsetYStart?: number;
  failOffsetYEnd?: number;
}

interface Gesture {
  tag: number;
  name: string;
  config: Config;
  view: number;
  isWorklet: boolean;
  state: number;
}

const [UNDETERMINED, FAILED, BEGAN, CANCELLED, ACTIVE, END] = [0, 1, 2, 3, 4, 5];
/** The action type of a gesture whose callbacks run in the engine for animations. */
const WORKLET = 1;
/** How far a finger can move before it counts as dragging, in points. */
const SLOP = 8;

/** Views that aren't containers. */
const LEAF = /^(RCTText|RCTImageView|AndroidTextInput)$/;
/**
 * On Android, a view with one of these props has a background, even if the background is invisible. The only exception
 * is a transparent `backgroundColor`.
 */
const BACKGROUND = /^(background|border|outline|boxShadow)/;

const isBeyond = (distance: number, start?: number, end?: number) =>
  (start !== undefined && distance < start) || (end !== undefined && distance > end);

/** Simulates the native side of Gesture Handler, for taps and drags. */
export class Gestures {
  private readonly gestures = new Map<number, Gesture>();
  private touched: Gesture[] = [];
  private from = { x: 0, y: 0 };

  readonly module: Members = {
    install: () => true,
    createGestureHandler: (name: string, tag: number, config: Config) => {
      this.gestures.set(tag, {
        tag,
        name,
        config: { ...config },
        view: 0,
        isWorklet: false,
        state: UNDETERMINED,
      });
    },
    updateGestureHandler: (tag: number, config: Config) => {
      Object.assign(this.gestures.get(tag) ?? {}, { config: { ...config } });
    },
    attachGestureHandler: (tag: number, view: number, action: number) => {
      Object.assign(this.gestures.get(tag) ?? {}, { view, isWorklet: action === WORKLET });
    },
    dropGestureHandler: (tag: number) => void this.gestures.delete(tag),
  };

  constructor(
    private readonly phone: Phone,
    private readonly views: ViewTree,
  ) {}

  /**
   * Passes a touch on to the gestures. Returns whether one of them has just taken over the touch. If so, React Native's
   * own buttons must ignore it.
   */
  handle({ phase, below, x, y }: InputOf<"touch">): boolean {
    if (phase === "Start") {
      this.from = { x, y };
      this.touched = this.findGestures(below.find((tag) => this.isSolid(tag)));
      for (const gesture of this.touched) {
        this.move(gesture, BEGAN, x, y);
      }
      return false;
    }
    if (phase === "Cancel") {
      this.end((gesture) => (gesture.state === ACTIVE ? CANCELLED : FAILED), x, y);
      return false;
    }
    let isTaken = false;
    const [distanceX, distanceY] = [x - this.from.x, y - this.from.y];
    const distance = Math.hypot(distanceX, distanceY);
    for (const gesture of this.touched) {
      const { config, state } = gesture;
      if (gesture.name === "TapGestureHandler" && state === BEGAN) {
        if (distance > (config.maxDist ?? Number.POSITIVE_INFINITY)) {
          this.move(gesture, FAILED, x, y);
        } else if (phase === "End") {
          this.activate(gesture, x, y);
          this.move(gesture, END, x, y);
          isTaken = true;
        }
      } else if (gesture.name === "PanGestureHandler" && phase === "Move") {
        const hasOwnOffset = Object.keys(config).some((name) => name.startsWith("activeOffset"));
        const isFailed =
          isBeyond(distanceX, config.failOffsetXStart, config.failOffsetXEnd) ||
          isBeyond(distanceY, config.failOffsetYStart, config.failOffsetYEnd);
        const isActive = hasOwnOffset
          ? isBeyond(distanceX, config.activeOffsetXStart, config.activeOffsetXEnd) ||
            isBeyond(distanceY, config.activeOffsetYStart, config.activeOffsetYEnd)
          : distance > (config.minDist ?? SLOP);
        if (state === BEGAN && isFailed) {
          this.move(gesture, FAILED, x, y);
        } else if (state === BEGAN && isActive) {
          this.activate(gesture, x, y);
          isTaken = true;
        } else if (state === ACTIVE) {
          this.emit(gesture, "onGestureHandlerEvent", {}, x, y);
        }
      }
    }
    if (phase === "End") {
      this.end((gesture) => (gesture.state === ACTIVE ? END : FAILED), x, y);
    }
    return isTaken;
  }

  /** Activates a gesture. This cancels all other gestures that are waiting for the same touch. */
  private activate(gesture: Gesture, x: number, y: number): void {
    for (const other of this.touched) {
      if (other !== gesture && other.state === BEGAN) {
        this.move(other, CANCELLED, x, y);
      }
    }
    this.move(gesture, ACTIVE, x, y);
  }

  private end(getState: (gesture: Gesture) => number, x: number, y: number): void {
    for (const gesture of this.touched) {
      if (gesture.state === BEGAN || gesture.state === ACTIVE) {
        this.move(gesture, getState(gesture), x, y);
      }
      gesture.state = UNDETERMINED;
    }
    this.touched = [];
  }

  /**
   * Whether a touch can hit this view itself. On Android, touches pass through a container that has neither a
   * background nor gestures.
   */
  private isSolid(tag: number): boolean {
    const { name = "", props = {} } = this.views.getNode(tag) ?? {};
    const { backgroundColor, ...others } = props;
    return (
      LEAF.test(name) ||
      Boolean(backgroundColor) ||
      Object.keys(others).some((prop) => BACKGROUND.test(prop)) ||
      [...this.gestures.values()].some(({ view }) => view === tag)
    );
  }

  /** Returns the enabled gestures of a view and of its parents, innermost first. */
  private findGestures(tag: number | undefined): Gesture[] {
    const found: Gesture[] = [];
    for (let view = tag; view; view = this.views.getParent(view)) {
      found.push(
        ...[...this.gestures.values()].filter((one) => one.view === view && one.config.enabled !== false),
      );
    }
    return found;
  }

  private move(gesture: Gesture, state: number, x: number, y: number): void {
    const oldState = gesture.state;
    gesture.state = state;
    this.emit(gesture, "onGestureHandlerStateChange", { oldState }, x, y);
  }

  private emit(gesture: Gesture, event: string, extra: object, x: number, y: number): void {
    const { left, top } = this.views.getPlace(gesture.view);
    const value = {
      handlerTag: gesture.tag,
      state: gesture.state,
      numberOfPointers: 1,
      pointerType: 0,
      x: x - left,
      y: y - top,
      absoluteX: x,
      absoluteY: y,
      translationX: x - this.from.x,
      translationY: y - this.from.y,
      velocityX: 0,
      velocityY: 0,
      ...extra,
    };
    if (gesture.isWorklet) {
      this.views.emitToWorklets(gesture.view, event, value);
    } else {
      this.phone.emit(event, value);
    }
  }
}
