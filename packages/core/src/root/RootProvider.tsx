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

/** Builds the core and, once that is ready, the root. Nothing shows before, unless it takes long. */
export const RootProvider = observer(function RootProvider({
  rootServiceFactory,
  slowStart,
  children,
}: {
  rootServiceFactory: RootServiceFactory;
  /** Has neither root nor theme. */
  slowStart?: ReactNode;
  children: ReactNode;
}) {
  const [core] = useState(() => rootServiceFactory.createCore());
  const created = useRef<BaseRootService>(undefined);
  const [root, setRoot] = useState<BaseRootService>();

  // At once: the first view waits for what the core loads.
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
  // Effects of the children run first: they find a root that has not begun to work.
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
