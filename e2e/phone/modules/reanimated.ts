import { performance } from "node:perf_hooks";
import flags from "react-native-reanimated/src/featureFlags/staticFlags.json";
import { reanimated } from "../../../app/package.json";
import type { Engine } from "../engine/javaScriptEngine";
import { unpackWorkletValue } from "../engine/worklets";
import type { ViewTree } from "../screen/ViewTree";

const FLAGS = { ...flags, ...reanimated.staticFeatureFlags };
/**
 * Milliseconds after a view's last movement. Between these two times, `getSettledUpdates` returns the result of the
 * view's animation.
 */
const CALM = 1000;
const SETTLED = 2000;

const ENDLESS = -1;

interface Updates {
  newAnimationSettings?: Record<number, { iterationCount: number }>;
}

/**
 * Simulates the native side of Reanimated, which stores the results of animations. Returns a function that sends an
 * event to the app's worklets.
 */
export function addReanimated(views: ViewTree, engine: Engine, ui: Engine) {
  const copy = (target: Engine, value: unknown) => target.JSON.parse(JSON.stringify(value));
  const handlers = new Map<number, { worklet: unknown; event: string; view: number }>();
  const known = {
    getStaticFeatureFlag: (name: keyof typeof FLAGS) => FLAGS[name],
    /**
     * Returns the results of animations, so that React can take them over. Reanimated doesn't call this, because the
     * app has turned off the feature flag for it. With the flag on, React misses a result if the user leaves the app
     * right after an animation, and the view jumps back to where it was before the animation.
     */
    getSettledUpdates() {
      const listCalm = (time: number) =>
        [...views.animated].filter(([, { at }]) => performance.now() - at > time);
      for (const [tag] of listCalm(SETTLED)) {
        views.animated.delete(tag);
      }
      return copy(
        engine,
        listCalm(CALM).map(([viewTag, { props }]) => ({ viewTag, styleProps: props })),
      );
    },
    registerEventHandler(worklet: unknown, event: string, view: number) {
      const id = handlers.size + 1;
      handlers.set(id, { worklet, event, view });
      return id;
    },
    applyCSSAnimations({ tag }: { tag: number }, _component: string, { newAnimationSettings = {} }: Updates) {
      if (Object.values(newAnimationSettings).some(({ iterationCount }) => iterationCount === ENDLESS)) {
        views.endless.add(tag);
      }
    },
    unregisterCSSAnimations: (tag: number) => void views.endless.delete(tag),
    unregisterEventHandler: (id: number) => void Object.assign(handlers.get(id) ?? {}, { event: "" }),
  };
  engine.__reanimatedModuleProxy = new Proxy(known as Record<string, unknown>, {
    get: (members, name) => members[String(name)] ?? (() => undefined),
  });
  Object.assign(ui, {
    _updateProps(changes: { shadowNodeWrapper: { tag: number }; updates: object }[]) {
      for (const { shadowNodeWrapper, updates } of changes) {
        views.animate(shadowNodeWrapper.tag, JSON.parse(JSON.stringify(updates)));
      }
      views.update();
    },
    _maybeFlushUIUpdatesQueue() {},
    _getAnimationTimestamp: () => performance.now(),
    _measure({ tag }: { tag: number }) {
      const { left, top, width, height } = views.getPlace(tag);
      return copy(ui, { x: left, y: top, width, height, pageX: left, pageY: top });
    },
    _dispatchCommand: ({ tag }: { tag: number }, name: string, args: unknown[]) =>
      views.command(tag, name, [...args]),
  });
  return (view: number, event: string, value: object): void => {
    for (const handler of handlers.values()) {
      if (handler.event === event && (handler.view === view || handler.view === -1)) {
        const run = unpackWorkletValue(handler.worklet, ui) as (time: number, event: unknown) => void;
        run(performance.now(), copy(ui, { ...value, eventName: event }));
      }
    }
  };
}
