import { RootContext, ThemeProvider } from "common/views";
import { when } from "mobx";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useLayoutEffect, useState } from "react";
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
  const [root, setRoot] = useState<BaseRootService>();

  // Start the core as early as possible, because the first view has to wait for it.
  useLayoutEffect(() => core.subscribe(), [core]);
  useEffect(
    () =>
      when(
        () => core.initialized,
        () => setRoot(rootServiceFactory.createRoot(core)),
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
