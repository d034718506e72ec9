import { CommonActions } from "@react-navigation/native";
import { createTestRoot, type MessageRewriter } from "core/testing";
import { act } from "react";
import { TabBarProvider } from "ui";
import { SmallNavigationRoot } from "../phone";
import { renderAndSettle } from "./renderAndSettle";

/** Renders the phone's screens for a user who has just signed in. `rewriter` simulates a different server. */
export async function renderPhoneLayout(user = "empty", rewriter?: MessageRewriter) {
  const app = await createTestRoot();
  app.network.rewriter = rewriter;
  await app.signIn(user);
  const screens = await renderAndSettle(
    app,
    <TabBarProvider>
      <SmallNavigationRoot />
    </TabBarProvider>,
  );
  const { ref } = app.root.smallNavigationContainerBinding;
  return {
    ...screens,
    reset(...stack: (string | { name: string; params?: object })[]) {
      const routes = stack.map((screen) => (typeof screen === "string" ? { name: screen } : screen));
      act(() => ref?.resetRoot({ index: routes.length - 1, routes }));
    },
    /** Opens a screen. If it is already the current one, only its parameters change. */
    async show(name: string, params?: object) {
      act(() => ref?.dispatch(CommonActions.navigate(name, params)));
      await screens.settle();
    },
    getStack: () => ref?.getRootState()?.routes.map(({ name }) => name),
  };
}
