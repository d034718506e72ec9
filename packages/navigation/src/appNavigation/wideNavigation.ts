import { CommonActions, type NavigationAction, type NavigationState } from "@react-navigation/native";
import {
  getDefaultPreviousScreen,
  getWideCardOfScreen,
  hasRouteInHistory,
  nameToKindMap,
  pickAcceptedParams,
  ROOT,
  type ScreenName,
  type WideCard,
} from "core";
import type { AppNavigation } from "./AppNavigation";
import type { CurrentStep } from "./StepCard";
import { createMainScreenState, replaceLastScreen } from "./stackActions";
import type { CurrentScreen } from "./useCurrentScreen";

/**
 * Implements the navigation for wide windows, where a step is a page, a modal on top of the pages, or part of a card.
 */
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
        const below = getDefaultPreviousScreen(nameToKindMap[route.name], "wide", route.params);
        // Pass the parameters back, so that the previous step of a form is filled in again.
        dispatch(showInstead(below, pickAcceptedParams(below, route.params)));
      }
    },
    backTo: (name) =>
      dispatch(
        here.shown?.card.page === name
          ? showInCard(here.shown.card)
          : (showStep(name) ?? showPage(name, undefined, { pop: true })),
      ),
    backWith(name, picked) {
      const step = showStep(name, { ...pickAcceptedParams(name, here.shown?.params), ...picked });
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
            : createMainScreenState("ListWallets"),
        ),
      ),
    closeStep() {
      const { shown } = here;
      if (shown) {
        here.setParams({ [shown.card.step]: undefined });
      } else {
        here.goBack();
      }
    },
    saveInRoute(typed) {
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

/** Shows a page and closes all modals. This also works if a link has opened a modal without any page. */
function showPage(page: ScreenName, params?: object, how?: { merge?: boolean; pop?: boolean }): CreateAction {
  return ({ routeNames, routes }) =>
    routeNames.includes(ROOT) && !hasRouteInHistory({ routes }, ROOT)
      ? CommonActions.reset(createMainScreenState(page, params))
      : CommonActions.navigate(ROOT, { screen: page, params, ...how }, { pop: true });
}

/**
 * Shows a step in its card, or the card's first view if there is no step. The other cards of the page stay as they are.
 */
function showInCard({ page, step, focusedCard }: WideCard, shown?: object): CreateAction {
  return showPage(page, { focusedCard, [step]: shown }, { merge: true });
}

/** Shows the step that corresponds to a screen of the phone. Returns `undefined` if no card shows that screen. */
function showStep(name: ScreenName, params?: object): CreateAction | undefined {
  const card = getWideCardOfScreen(name);
  return card && showInCard(card, { kind: nameToKindMap[name], params });
}

/** Returns to the previous step if it's in the same card, and otherwise to the card's first view. */
function showStepBefore({ card, kind, params }: CurrentStep): CreateAction {
  const below = getDefaultPreviousScreen(kind, "wide", params);
  return getWideCardOfScreen(below) === card
    ? showInCard(card, { kind: nameToKindMap[below], params: pickAcceptedParams(below, params) })
    : showInCard(card);
}

/** Replaces the current page, or the modal on top of the pages. */
function showInstead(name: ScreenName, params?: object): CreateAction {
  return (state) =>
    state.routeNames.includes(name) ? replaceLastScreen(state, name, params) : showPage(name, params)(state);
}
