import { RootContext, ThemeProvider } from "common/views";
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import type { BaseRootService } from "./BaseRootService";
import type { CommonCoreService } from "./CommonCoreService";

export interface RootServiceFactory {
  createCore(): CommonCoreService;
  createRoot(core: CommonCoreService): BaseRootService;
}

/**
 * Loads the core, and then creates the root from it. Until then, renders nothing at first, and `slowStart` after a
 * while.
 */
export const RootProvider = observer(function RootProvider({
  rootServiceFactory,
  slowStart,
  children,
}: {
  rootServiceFactory: RootServiceFactory;
  /** Shown if the start takes a while. Can't use the root or the theme, because they don't exist yet. */
  slowStart?: ReactNode;
  children: ReactNode;
}) {
  const [core] = useState(() => rootServiceFactory.createCore());
  const created = useRef<BaseRootService>(undefined);
  const [root, setRoot] = useState<BaseRootService>();

  // Start the core as early as possible, because the first view has to wait for it.
  useLayoutEffect(() => core.subscribe(), [core]);
  useEffect(
    () =>
      reaction(
        () => core.initialized,
        (isInitialized) => {
          if (isInitialized) {
            created.current ??= rootServiceFactory.createRoot(core);
            setRoot(created.current);
          }
        },
        { fireImmediately: true },
      ),
    [core, rootServiceFactory],
  );
  // React runs the effects of the children first, so the children already use the root before this effect starts it.
  useEffect(() => root?.subscribe(), [root]);

  if (!root) {
    return core.appLifecycle.isStartSlow && slowStart;
  }
  return (
    <RootContext.Provider value={root}>
      <ThemeProvider theme={root.appearance.theme}>{children}</ThemeProvider>
    </RootContext.Provider>
  );
});
