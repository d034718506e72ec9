import { reportUnexpectedError } from "common";
import { type ComponentType, type FunctionComponent, useEffect, useState } from "react";

const RETRY_DELAY = 2000;

type PropsOf<Screen> = Screen extends ComponentType<infer Props extends object> ? Props : never;

const loads: (() => Promise<unknown>)[] = [];

/**
 * The screens of an area, which browsers load in one file of its own. Gives what names one of them for the tables of
 * routes. A screen that is opened before its file is there comes with it.
 */
export function area<Screens extends object>(importScreens: () => Promise<Screens>) {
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
            // A browser without network. The screen opens when it is back.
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

/** Gets all areas, one after the other, so that nobody waits for a screen. For a moment when nothing else is to be done. */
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
