/*
 * Keeps a graph of numbered nodes and calculates their values on demand, without caching results.
 * Creating and connecting nodes only records settings and links. When a value is set, directly or
 * by the timer of a running animation, `set` stores it and `show` recalculates the props of the
 * connected views, informs listeners and updates the view tree.
 */
import { performance } from "node:perf_hooks";
import { FRAME } from "../engine/javaScriptEngine";
import type { Phone } from "../Phone";
import type { ViewTree } from "../screen/ViewTree";
import type { Members } from "./createModuleRegistry";

/**
 * The settings of a node. Its `type` decides which fields matter. `input`, `nodeTag` and the
 * members of `style` and `props` are tags of other nodes, not values.
 */
interface Config {
  type: string;
  value?: number;
  input?: number | number[];
  inputRange?: number[];
  outputRange?: (number | string)[];
  extrapolateLeft?: string;
  extrapolateRight?: string;
  style?: Record<string, number>;
  props?: Record<string, number>;
  transforms?: { property: string; type: string; nodeTag?: number; value?: number }[];
}

/**
 * `frames` contains shares of the way from the current value to `toValue`, so 0 is the start and 1
 * the end. Without frames, the motion counts as a spring. With -1 `iterations`, it repeats until
 * it is stopped.
 */
interface Motion {
  frames?: number[];
  toValue?: number;
  iterations?: number;
}

/** Milliseconds. Simulated spring animations jump to their end after half of this time. */
const SPRING_DURATION = 300;
const NUMBERS = /[+-]?(\d+\.?\d*|\.\d+)/g;

/**
 * Finds the section of `inputRange` around the value and maps it to the same section of
 * `outputRange`. With inputs [0, 100, 200] and outputs [0, 1, 5], 150 lies halfway through the
 * second section and gives 3.
 */
function interpolate(config: Config, value: number): number | string {
  const { inputRange = [], outputRange = [], extrapolateLeft, extrapolateRight } = config;
  // Skipping index 0 makes values below the range use the first section. Values above it find no
  // limit and use the last section, so both sides continue the nearest line unless they are
  // clamped.
  const end = inputRange.findIndex((limit, index) => index > 0 && limit >= value);
  const index = (end === -1 ? inputRange.length - 1 : end) - 1;
  const [from = 0, to = 0] = inputRange.slice(index);
  const isHeld =
    (value < from && extrapolateLeft === "clamp") || (value > to && extrapolateRight === "clamp");
  const place = isHeld ? Math.min(Math.max(value, from), to) : value;
  // Two equal limits would cause a division by zero, so they form a step instead: the first output
  // up to the limit, the second above it.
  const share = from === to ? (place <= from ? 0 : 1) : (place - from) / (to - from);
  const [first = 0, second = 0] = outputRange.slice(index);
  if (typeof first === "number") {
    return first + share * (Number(second) - first);
  }
  // Numbers in the two texts are paired by position, and the text around them comes from the first
  // one. Halfway from "0deg" to "90deg" is "45deg". The second text needs at least as many numbers
  // as the first.
  const ends = String(second).match(NUMBERS) ?? [];
  let count = 0;
  return first.replace(NUMBERS, (start) =>
    String(Number(start) + share * (Number(ends[count++]) - Number(start))),
  );
}

/**
 * Simulates the native side of React Native's `Animated`, which calculates values that depend on each other and updates
 * the views that show them.
 */
export function createNativeAnimations(phone: Phone, views: ViewTree): Members {
  const nodes = new Map<number, Config>();
  // The parent of each child, which only interpolations read. Sums, products and transforms find
  // their sources in their own settings.
  const inputs = new Map<number, number>();
  const shown = new Map<number, number>();
  const listened = new Set<number>();
  const running = new Map<number, { node: number; stop: (isFinished: boolean) => void }>();

  const getNumber = (tag: number): number => Number(getValue(tag));
  const getValue = (tag: number): unknown => {
    const config = nodes.get(tag);
    // `input` can be one tag or a list. The first value is the starting point for the others,
    // because a product that starts at 0 would stay 0.
    const [first = 0, ...others] = [config?.input ?? []].flat().map(getNumber);
    switch (config?.type) {
      case "value":
        return config.value ?? 0;
      case "interpolation":
        return interpolate(config, getNumber(inputs.get(tag) ?? 0));
      case "addition":
        return others.reduce((sum, value) => sum + value, first);
      case "multiplication":
        return others.reduce((product, value) => product * value, first);
      case "transform":
        return config.transforms?.map(({ property, nodeTag, value }) => ({
          [property]: nodeTag === undefined ? value : getValue(nodeTag),
        }));
      case undefined:
        return undefined;
      default:
        throw new Error(`The simulated phone doesn't support animated values of the type "${config?.type}"`);
    }
  };
  // A style node inside the props is replaced by its own entries, since views expect them on one
  // level. If `style` points to a style node with `opacity`, the result has `opacity` directly.
  const getProps = (tag: number): Record<string, unknown> => {
    const { props, style } = nodes.get(tag) ?? {};
    return Object.fromEntries(
      Object.entries(props ?? style ?? {}).flatMap(([name, member]) =>
        nodes.get(member)?.type === "style" ? Object.entries(getProps(member)) : [[name, getValue(member)]],
      ),
    );
  };
  const show = () => {
    for (const [view, node] of shown) {
      views.change(view, getProps(node));
    }
    for (const tag of listened) {
      phone.emit("onAnimatedValueUpdate", { tag, value: getNumber(tag), offset: 0 });
    }
    views.update();
  };
  const set = (tag: number, changes: Partial<Config>) => {
    // If the node has been dropped, the change goes to a temporary object and has no effect, so an
    // animation may outlive its node.
    Object.assign(nodes.get(tag) ?? {}, changes);
    show();
  };

  const start = (id: number, node: number, motion: Motion, callback?: (end: unknown) => void) => {
    const { frames = [0, 1], toValue = 0, iterations = 1 } = motion;
    const duration = motion.frames ? frames.length * FRAME : SPRING_DURATION;
    const from = nodes.get(node)?.value ?? 0;
    const begin = performance.now();
    const timer = setInterval(() => {
      // Progress follows the clock instead of counting ticks, so a delayed timer skips frames and
      // the animation doesn't take longer.
      const rounds = (performance.now() - begin) / duration;
      const isFinished = iterations !== -1 && rounds >= iterations;
      // After 2.5 rounds of 20 frames, this picks frame 10. A finished animation uses exactly 1,
      // so it ends on `toValue`.
      const share = isFinished ? 1 : (frames[Math.floor((rounds % 1) * frames.length)] ?? 1);
      set(node, { value: from + share * (toValue - from) });
      if (isFinished) {
        stop(true);
      }
    }, FRAME);
    // Removes the animation before calling back, so the callback can start another one with the
    // same id, and a later `stopAnimation` finds nothing to stop.
    const stop = (finished: boolean) => {
      clearInterval(timer);
      running.delete(id);
      callback?.(phone.toEngineValue({ finished, value: getNumber(node) }));
    };
    running.set(id, { node, stop });
  };

  return {
    // Stores a copy, because `set` writes the current value into it.
    createAnimatedNode: (tag: number, config: Config) =>
      void nodes.set(tag, JSON.parse(JSON.stringify(config))),
    connectAnimatedNodes: (parent: number, child: number) => void inputs.set(child, parent),
    disconnectAnimatedNodes: (_parent: number, child: number) => void inputs.delete(child),
    // Draws at once, so the view doesn't wait for the next change to get its values.
    connectAnimatedNodeToView(node: number, view: number) {
      shown.set(view, node);
      show();
    },
    disconnectAnimatedNodeFromView: (_node: number, view: number) => void shown.delete(view),
    dropAnimatedNode: (tag: number) => void nodes.delete(tag),
    getValue: (tag: number, callback: (value: number) => void) => callback(getNumber(tag)),
    startListeningToAnimatedNodeValue: (tag: number) => void listened.add(tag),
    stopListeningToAnimatedNodeValue: (tag: number) => void listened.delete(tag),
    setAnimatedNodeValue(tag: number, value: number) {
      // Stops running animations first, as their next tick would overwrite the new value. Loops
      // over a copy because `stop` changes the map.
      for (const { node, stop } of [...running.values()]) {
        if (node === tag) {
          stop(false);
        }
      }
      set(tag, { value });
    },
    startAnimatingNode: start,
    stopAnimation: (id: number) => running.get(id)?.stop(false),
  };
}
