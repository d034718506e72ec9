/*
 * Tests the switch navigator inside a real navigation container, and
 * `useNavigatePurgingDuplicates` against a real stack router. `start` renders the navigator, the
 * steps navigate in it, and `getRouteHistory` writes the visited routes as one string. It takes
 * the previous routes from the navigation state but the visible one from the rendered page, so the
 * string covers both the state and what React shows.
 */
import {
  type CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  StackRouter,
  useRoute,
} from "@react-navigation/native";
import { act } from "react";
import { expect, it } from "vitest";
import { render } from "../testing/render";
import { createSwitchNavigator, useNavigatePurgingDuplicates } from ".";

const { Navigator, Screen } = createSwitchNavigator();

function Page() {
  const { name, params } = useRoute();
  return <p>{write({ name, params })}</p>;
}

function write({ name, params }: { name: string; params?: object }): string {
  return name + (params ? JSON.stringify(params) : "");
}

/**
 * `initialState` only matters for the first render. `setScreens` renders the same container again,
 * so the state survives and the router has to adapt it to the new screens.
 */
function start(initialState?: { routes: { name: string }[]; history: object[] }) {
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  const renderScreens = (...names: string[]) => (
    <NavigationContainer ref={navigation} initialState={initialState}>
      <Navigator initialRouteName={names[0]}>
        {names.map((name) => (
          <Screen
            key={name}
            name={name}
            component={Page}
            initialParams={name === "Send" ? { fee: 1 } : undefined}
          />
        ))}
      </Navigator>
    </NavigationContainer>
  );
  const { page, rerender } = render(renderScreens("Home", "Wallet", "Send"));
  return {
    navigation,
    setScreens: (...names: string[]) => rerender(renderScreens(...names)),
    /** Returns the previous routes, followed by the visible route as the page renders it. */
    getRouteHistory() {
      const history = (navigation.getRootState()?.history ?? []) as { name: string }[];
      return [...history.map(write), page.textContent].join(" ");
    },
  };
}

type Step = (navigation: ReturnType<typeof start>["navigation"]) => void;

/**
 * Returns a step instead of navigating at once, because the table of cases is built before a
 * navigator exists.
 */
const wallet =
  (params?: object, options?: { merge?: boolean; pop?: boolean }): Step =>
  (navigation) =>
    navigation.navigate("Wallet", params, options);
const send: Step = (navigation) => navigation.navigate("Send", { to: "x" });
const home: Step = (navigation) => navigation.navigate("Home");
const back: Step = (navigation) => navigation.goBack();

it.each<[string, Step[], string]>([
  ["the initial route when the app starts", [], "Home"],
  [
    "a new route, and adds the previous one to the history",
    [wallet({ id: 1 }), send],
    'Home Wallet{"id":1} Send{"fee":1,"to":"x"}',
  ],
  [
    "a route that is opened again, and removes its old entry from the history",
    [wallet({ id: 1 }), home],
    'Wallet{"id":1} Home',
  ],
  [
    "a route with only its new parameters if it is opened again",
    [wallet({ id: 1 }), wallet({ tab: 2 })],
    'Home Wallet{"tab":2}',
  ],
  [
    "a route with its old and new parameters if the caller merges them",
    [wallet({ id: 1 }), wallet({ tab: 2 }, { merge: true })],
    'Home Wallet{"id":1,"tab":2}',
  ],
  [
    "a route without parameters if it is opened again without any",
    [wallet({ id: 1 }), wallet()],
    "Home Wallet",
  ],
  [
    "an earlier route with its old parameters when the user returns to it",
    [wallet({ id: 1 }), send, wallet(undefined, { pop: true })],
    'Home Wallet{"id":1}',
  ],
  ["the previous route when the user goes back", [wallet({ id: 1 }), send, back], 'Home Wallet{"id":1}'],
  [
    "the current route with its changed parameters",
    [wallet({ id: 1 }), (it) => it.setParams({ tab: 2 })],
    'Home Wallet{"id":1,"tab":2}',
  ],
  [
    "the initial route after all routes have been removed",
    [send, (it) => it.reset({ index: 0, routes: [] })],
    "Home",
  ],
])("shows %s", (_, steps, trail) => {
  const { navigation, getRouteHistory } = start();
  for (const step of steps) {
    // Each step gets its own `act`, so that React has rendered its result before the next step
    // runs.
    act(() => step(navigation));
  }
  expect(getRouteHistory()).toBe(trail);
});

it("opens a new screen for every link, even if two links have the same route", () => {
  const { navigation, getRouteHistory } = start();
  // Dispatches the action itself, because its `path` is what makes the router treat it as a link.
  const follow = (id: number) => {
    const payload = { name: "Wallet", params: { id }, path: `/wallet/${id}` };
    act(() => navigation.dispatch({ type: "NAVIGATE", payload }));
    return navigation.getCurrentRoute()?.key;
  };
  // Different keys mean that the second link gets a new Wallet screen. The first one leaves no
  // history entry, because the router removes entries of the same name.
  expect(follow(1)).not.toBe(follow(2));
  expect([getRouteHistory(), navigation.getCurrentRoute()?.path]).toEqual([
    'Home Wallet{"id":2}',
    "/wallet/2",
  ]);
});

it("restores the saved routes, except those whose screens no longer exist", () => {
  // These routes have no keys, so the router has to complete them. Gone has no screen and is
  // dropped, and Send receives its initial fee.
  const { navigation, getRouteHistory, setScreens } = start({
    routes: [{ name: "Send" }],
    history: [{ name: "Home" }, { name: "Gone" }, { name: "Wallet", params: { id: 1 } }],
  });
  expect(getRouteHistory()).toBe('Home Wallet{"id":1} Send{"fee":1}');
  // Send is visible and loses its screen, so the last entry of the history takes its place.
  setScreens("Home", "Wallet");
  expect(getRouteHistory()).toBe('Home Wallet{"id":1}');
  // None of the visited routes is left, so the state starts again with the first screen and an
  // empty history.
  setScreens("Check", "Create");
  expect(getRouteHistory()).toBe("Check");
  expect(navigation.canGoBack()).toBe(false);
});

it("moves a screen to the top of the stack instead of opening it a second time", () => {
  const names = ["Root", "Send", "Result"];
  const options = { routeNames: names, routeParamList: {}, routeGetIdList: {} };
  const router = StackRouter({});
  const stack = router.getRehydratedState(
    { routes: ["Root", "Send", "Result", "Send"].map((name) => ({ name })) },
    options,
  );
  let next: { routes: { name: string; params?: object }[] } | null = null;
  const navigation = {
    dispatch(createAction: (state: NavigationState) => CommonActions.Action) {
      // Applies the action to the fixed stack of four routes and keeps the result, so this test
      // needs no container.
      next = router.getStateForAction(stack, createAction(stack), options);
    },
  };
  function Link() {
    // Hooks only work inside a component, so this one exists just to make the call while it
    // renders.
    useNavigatePurgingDuplicates(navigation)("Send", { id: 1 });
    return null;
  }
  render(<Link />);
  // Both old Send entries are gone, which leaves two routes, so the new one has index 2.
  expect(next).toMatchObject({
    index: 2,
    routes: [{ name: "Root" }, { name: "Result" }, { name: "Send", params: { id: 1 } }],
  });
});
