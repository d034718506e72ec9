/*
 * Tests the life cycle of the root in `RootProvider`: nothing is rendered until the core has
 * loaded, then the views mount, and only then do the services start. A factory with a recording
 * `subscribe()` makes this order visible.
 */
import { render } from "common/testing";
import { ThemeKind, useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { act, useEffect } from "react";
import { expect, it } from "vitest";
import { createTestRoot } from "../testing";
import { TestRootService } from "../testing/TestRootService";
import { CommonCoreService, RootProvider, useRoot, useStrings } from ".";

/**
 * Shows one text and the theme, so that a change of either is visible in the page's content.
 */
const View = observer(function View({ onMount }: { onMount?(): void }) {
  const strings = useStrings();
  useEffect(() => onMount?.(), [onMount]);
  return `${strings["authErrorScreen.title"]} ${useTheme().isDark ? "dark" : "light"}`;
});

it("renders the app before it starts the root's services", async () => {
  const { device, network, tick } = await createTestRoot();
  const events: string[] = [];
  const roots: TestRootService[] = [];
  const rootServiceFactory = {
    createCore: () => new CommonCoreService(),
    createRoot(core: CommonCoreService) {
      const root = new TestRootService(core, device, network);
      const subscribe = root.subscribe.bind(root);
      // Replaced on this one object, before the provider gets it. The original was bound above, so
      // it still runs with the right `this`.
      root.subscribe = () => {
        events.push("started");
        const stop = subscribe();
        return () => {
          events.push("stopped");
          stop();
        };
      };
      roots.push(root);
      return root;
    },
  };
  const onMount = () => void events.push("view mounted");
  const { page, rerender } = render(
    <RootProvider rootServiceFactory={rootServiceFactory}>
      <View onMount={onMount} />
    </RootProvider>,
  );
  // The core is still loading the preferences, so there is no root yet.
  expect(page.textContent).toBe("");
  await act(() => tick(0));
  expect(page.textContent).toBe("Oops. Something went wrong! light");
  await act(async () => roots[0]?.appearance.setThemeMode(ThemeKind.Dark));
  expect(page.textContent).toBe("Oops. Something went wrong! dark");
  rerender(null);
  // Unmounting calls the disposer that the effect got from `subscribe()`, hence the final
  // "stopped".
  expect(events).toEqual(["view mounted", "started", "stopped"]);
  // Neither the change of theme nor the new render created a second root.
  expect(roots).toHaveLength(1);
});

it("throws a clear error if a view is used outside of the root provider", () => {
  const Lost = () => useRoot().deviceInfo.getBundleId();
  expect(() => render(<Lost />)).toThrow("The root store has been used out of context");
});
