import { reportUnexpectedError } from "common";
import { type ComponentType, type FunctionComponent, useEffect, useState } from "react";

const RETRY_DELAY = 2000;

type PropsOf<Screen> = Screen extends ComponentType<infer Props extends object> ? Props : never;

const loads: (() => Promise<unknown>)[] = [];

/**
 * Loads the screens of an area on demand. In browsers, each area has its own file. Returns a function that takes the
 * name of a screen and returns a component for it. If the area hasn't been loaded yet, the component loads it and
 * renders nothing until this has finished.
 */
export function lazyScreens<Screens extends object>(importScreens: () => Promise<Screens>) {
  let loaded: Screens | undefined;
  const load = async () => {
    loaded ??= await importScreens();
    return loaded;
  };
  loads.push(load);

  return <Name extends keyof Screens>(name: Name): FunctionComponent<PropsOf<Screens[Name]>> => {
    function AreaScreen(props: object) {
      const [screens, setScreens] = useState(loaded);
      useEffect(() => {
        if (screens) {
          return;
        }
        let timer: ReturnType<typeof setTimeout> | undefined;
        let isShown = true;
        const open = async () => {
          try {
            const arrived = await load();
            if (isShown) {
              setScreens(arrived);
            }
          } catch {
            // The browser is probably offline. Try again until the screen can be opened.
            if (isShown) {
              timer = setTimeout(open, RETRY_DELAY);
            }
          }
        };
        void open();
        return () => {
          isShown = false;
          clearTimeout(timer);
        };
      }, [screens]);
      const Screen = screens?.[name] as ComponentType<object> | undefined;
      return Screen ? <Screen {...props} /> : null;
    }
    return AreaScreen;
  };
}

/**
 * Loads all areas one after another, so that users don't have to wait when they open a screen. Call this when the app
 * is idle, because loading an area can block it for a moment.
 */
export async function preloadScreens(): Promise<void> {
  for (const load of loads) {
    try {
      await load();
      await new Promise((resolve) => setTimeout(resolve));
    } catch (thrown) {
      reportUnexpectedError(thrown);
      return;
    }
  }
}
