import { type AuthRoute, SHOW_ACCOUNT_ERROR, SHOW_PENDING_AUTH, SHOW_PENDING_CONNECTION } from "core";
import { useEffect, useState } from "react";
import { FADE_DURATION } from "ui";

/** Milliseconds. A screen that is not due for longer would only flicker. */
const MIN_DELAY = 10;
const MAX_DELAY = 1000;

/**
 * Keeps the last sign-in screen on show while it fades, and while what it began takes but a moment. Else one screen
 * follows another at once. Each appearance has a version of its own, so that a screen that comes back starts anew.
 * Where a loader lies over all, no screen has to say as well that the user waits.
 */
export function useAuthStackAnimation(route: AuthRoute | undefined, isLoaderOn: boolean) {
  const [visible, setVisible] = useState({ route, version: 0 });
  const show = () => setVisible(({ version }) => ({ route, version: version + 1 }));
  const isWaiting = isPending(route) && visible.route !== undefined && !isPending(visible.route);
  if (route && visible.route && route !== visible.route && !isWaiting) {
    show();
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: a wait goes on when another one follows it.
  useEffect(() => {
    if (route !== visible.route && !(isWaiting && isLoaderOn)) {
      const shortestStay = route ? MIN_DELAY : FADE_DURATION;
      // A connection that nobody answered on is replaced at once, and mostly the next one is fine.
      const isPatient = isWaiting || route?.kind === SHOW_ACCOUNT_ERROR;
      const timer = setTimeout(show, isPatient ? MAX_DELAY : shortestStay);
      return () => clearTimeout(timer);
    }
  }, [isWaiting || route, isLoaderOn]);

  return {
    ...visible,
    isWaiting,
    wrapperStyle: {
      opacity: route ? 1 : 0,
      transform: [{ translateY: route ? 0 : -100 }],
      transitionProperty: ["opacity", "transform"],
      transitionDuration: route ? MIN_DELAY : FADE_DURATION,
    } as const,
  };
}

function isPending(route: AuthRoute | undefined): boolean {
  return route?.kind === SHOW_PENDING_AUTH || route?.kind === SHOW_PENDING_CONNECTION;
}
