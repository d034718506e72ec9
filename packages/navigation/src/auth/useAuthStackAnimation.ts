import type { AuthRoute } from "core";
import { useEffect, useState } from "react";
import { FADE_DURATION } from "ui";

/** Milliseconds. A screen that is not due for longer would only flicker. */
const SHORTEST_STAY = 10;

/**
 * Keeps the last sign-in screen on show while it fades, and lets one screen follow another at once. Each appearance
 * has a version of its own, so that a screen that comes back starts anew.
 */
export function useAuthStackAnimation(route: AuthRoute | undefined) {
  const [visible, setVisible] = useState({ route, version: 0 });
  const show = () => setVisible(({ version }) => ({ route, version: version + 1 }));
  if (route && visible.route && route !== visible.route) {
    show();
  }
  useEffect(() => {
    if (route !== visible.route) {
      const timer = setTimeout(show, route ? SHORTEST_STAY : FADE_DURATION);
      return () => clearTimeout(timer);
    }
  }, [route]);

  return {
    ...visible,
    wrapperStyle: {
      opacity: route ? 1 : 0,
      transform: [{ translateY: route ? 0 : -100 }],
      transitionProperty: ["opacity", "transform"],
      transitionDuration: route ? SHORTEST_STAY : FADE_DURATION,
    } as const,
  };
}
