import { expr, type Size } from "common";
import { createNullableContext, useBoolean, useForcedContext, WindowDimensionsStatic } from "common/views";
import { useRoot } from "core";
import { observable, runInAction } from "mobx";
import { type ReactNode, useCallback, useEffect, useMemo, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** Roughly the height of the bar without the safe area below it. Used until the bar has been measured. */
export const TAB_BAR_CONTENT_HEIGHT = 55;

export type TabBarLayout = Size;

interface TabBarState {
  readonly visible: boolean;
  open(): void;
  hide(): void;
  changeLayout(layout: TabBarLayout): void;
  /** Returns the size of the tab bar. Observers re-run when it changes. */
  getTabBarLayout(): TabBarLayout;
}

export const TabBarContext = createNullableContext<TabBarState>();
TabBarContext.displayName = "The tab bar";

/** Stores whether the tab bar is visible, and how much space it takes up. */
export function TabBarProvider({ children }: { children: ReactNode }) {
  const { windowDimensions } = useRoot();
  const { bottom } = useSafeAreaInsets();
  const [visible, open, hide] = useBoolean();
  const [layout] = useState(() =>
    observable.box<TabBarLayout>(
      {
        width: WindowDimensionsStatic.getInitialDimensions().window.width,
        height: bottom + TAB_BAR_CONTENT_HEIGHT,
      },
      { deep: false },
    ),
  );
  const changeLayout = useCallback((next: TabBarLayout) => runInAction(() => layout.set(next)), [layout]);

  useEffect(
    () =>
      windowDimensions.updates.listen(({ window }) => changeLayout({ ...layout.get(), width: window.width })),
    [windowDimensions, layout, changeLayout],
  );

  const state = useMemo(
    () => ({ visible, open, hide, changeLayout, getTabBarLayout: () => layout.get() }),
    [visible, open, hide, changeLayout, layout],
  );
  return <TabBarContext value={state}>{children}</TabBarContext>;
}

export function useTabBarContext(): TabBarState {
  return useForcedContext(TabBarContext);
}

/** Returns the size of the tab bar, which covers the bottom of a screen. Use it in observer components. */
export function useTabBarLayout(): TabBarLayout {
  const { getTabBarLayout } = useTabBarContext();
  return expr(getTabBarLayout);
}
