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

/** Loads the core, and then creates the root from it. Renders nothing until then. */
export const RootProvider = observer(function RootProvider({
  rootServiceFactory,
  children,
}: {
  rootServiceFactory: RootServiceFactory;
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
    return null;
  }
  return (
    <RootContext.Provider value={root}>
      <ThemeProvider theme={root.appearance.theme}>{children}</ThemeProvider>
    </RootContext.Provider>
  );
});
