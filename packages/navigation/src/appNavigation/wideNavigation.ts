import { CommonActions, type NavigationAction, type NavigationState } from "@react-navigation/native";
import {
  getScreenBelow,
  getWideCardOfScreen,
  hasRouteInHistory,
  nameToKindMap,
  pickParams,
  ROOT,
  type ScreenName,
  type WideCard,
} from "core";
import type { AppNavigation } from "./AppNavigation";
import type { CurrentStep } from "./StepCard";
import { createTabState, replaceLastScreen } from "./stackActions";
import type { CurrentScreen } from "./useCurrentScreen";

/** In wide windows a page, something over the pages, or a card of a page shows the step. */
export function createWideNavigation(
  here: CurrentScreen,
  backWith: AppNavigation["backWith"],
): AppNavigation {
  const { dispatch } = here;
  return {
    open: (name: ScreenName, params?: object) =>
      dispatch(
        showStep(name, params) ??
          (here.isInReach(name) ? CommonActions.navigate(name, params) : showPage(name, params)),
      ),
    replace: (name: ScreenName, params?: object) =>
      dispatch(showStep(name, params) ?? showInstead(name, params)),
    back() {
      const { route, shown } = here;
      if (shown) {
        dispatch(showStepBefore(shown));
      } else if (here.canGoBack()) {
        here.goBack();
      } else {
        const below = getScreenBelow(nameToKindMap[route.name], "wide", route.params);
        // The steps of a form give back what they know.
        dispatch(showInstead(below, pickParams(below, route.params)));
      }
    },
    backTo: (name) =>
      dispatch(
        here.shown?.card.page === name
          ? showInCard(here.shown.card)
          : (showStep(name) ?? showPage(name, undefined, { pop: true })),
      ),
    backWith(name, picked) {
      const step = showStep(name, { ...pickParams(name, here.shown?.params), ...picked });
      if (step) {
        dispatch(step);
      } else if (here.isInReach(name)) {
        backWith(name, picked);
      } else {
        dispatch(showPage(name, picked, { merge: true, pop: true }));
      }
    },
    home: () =>
      dispatch(({ routeNames }) =>
        CommonActions.reset(
          routeNames.includes("ListWallets")
            ? { index: 0, routes: [{ name: "ListWallets" }] }
            : createTabState("ListWallets"),
        ),
      ),
    end() {
      const { shown } = here;
      if (shown) {
        here.setParams({ [shown.card.step]: undefined });
      } else {
        here.goBack();
      }
    },
    keep(typed) {
      const { shown } = here;
      if (shown) {
        const { card, kind, params } = shown;
        here.setParams({ [card.step]: kind && { kind, params: { ...params, ...typed } } });
      } else {
        here.setParams(typed);
      }
    },
  };
}

type CreateAction = (state: NavigationState) => NavigationAction;

/** Shows a page. What lies over the pages makes way, also where a link opened it alone. */
function showPage(page: ScreenName, params?: object, how?: { merge?: boolean; pop?: boolean }): CreateAction {
  return ({ routeNames, routes }) =>
    routeNames.includes(ROOT) && !hasRouteInHistory({ routes }, ROOT)
      ? CommonActions.reset(createTabState(page, params))
      : CommonActions.navigate(ROOT, { screen: page, params, ...how }, { pop: true });
}

/** Shows a step in its card, or where the card's steps begin. The other cards of the page stay as they are. */
function showInCard({ page, step, focusedCard }: WideCard, shown?: object): CreateAction {
  return showPage(page, { focusedCard, [step]: shown }, { merge: true });
}

/** The same for a screen of the phone, if a card shows that one. */
function showStep(name: ScreenName, params?: object): CreateAction | undefined {
  const card = getWideCardOfScreen(name);
  return card && showInCard(card, { kind: nameToKindMap[name], params });
}

/** To the step before, if that one is in the same card. */
function showStepBefore({ card, kind, params }: CurrentStep): CreateAction {
  const below = getScreenBelow(kind, "wide", params);
  return getWideCardOfScreen(below) === card
    ? showInCard(card, { kind: nameToKindMap[below], params: pickParams(below, params) })
    : showInCard(card);
}

/** In the place of the last page, or of what lies over the pages. */
function showInstead(name: ScreenName, params?: object): CreateAction {
  return (state) =>
    state.routeNames.includes(name) ? replaceLastScreen(state, name, params) : showPage(name, params)(state);
}
