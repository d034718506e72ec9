import { type AuthRoute, SHOW_ACCOUNT_ERROR, SHOW_PENDING_AUTH, SHOW_PENDING_CONNECTION } from "core";
import { useEffect, useState } from "react";
import { FADE_DURATION } from "ui";

/**
 * Milliseconds to wait before a sign-in screen covers the app. Without this delay, a screen that disappears again at
 * once would flicker.
 */
const MIN_DELAY = 10;
const MAX_DELAY = 1000;

/**
 * Decides which sign-in screen is visible.
 *
 * A "please wait" screen only replaces another sign-in screen after a second, because it would otherwise flash by. It
 * isn't shown at all while the global loading indicator covers the sign-in screens. After the sign-in, the last screen
 * stays visible until the stack has faded out.
 *
 * `version` increases with every change, so that a screen that is shown again starts over.
 */
export function useAuthStackAnimation(route: AuthRoute | undefined, isLoaderOn: boolean) {
  const [visible, setVisible] = useState({ route, version: 0 });
  const show = () => setVisible(({ version }) => ({ route, version: version + 1 }));
  const isWaiting = isPending(route) && visible.route !== undefined && !isPending(visible.route);
  if (route && visible.route && route !== visible.route && !isWaiting) {
    show();
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: if one waiting screen follows another, the timer must not restart.
  useEffect(() => {
    if (route !== visible.route && !(isWaiting && isLoaderOn)) {
      const minDelay = route ? MIN_DELAY : FADE_DURATION;
      // Delay account errors in the same way as "please wait" screens. If the server doesn't answer, the app
      // immediately opens a new connection. This usually works, so the error would only flash by.
      const isDelayed = isWaiting || route?.kind === SHOW_ACCOUNT_ERROR;
      const timer = setTimeout(show, isDelayed ? MAX_DELAY : minDelay);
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
