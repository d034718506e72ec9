import { CommonActions, type NavigationAction, type NavigationState } from "@react-navigation/native";
import {
  getBelow,
  getWideCard,
  hasRouteInHistory,
  nameToKindMap,
  pickParams,
  ROOT,
  type ScreenName,
  type WideCard,
} from "core";
import type { ShownStep } from "./StepCard";
import { createTabState, replaceLast } from "./stackActions";
import type { Here } from "./useHere";
import type { Way } from "./Way";

/** In wide windows a page, something over the pages, or a card of a page shows the step. */
export function createWideWay(here: Here, backWith: Way["backWith"]): Way {
  const { dispatch } = here;
  return {
    open: (name: ScreenName, params?: object) =>
      dispatch(
        createStepAction(name, params) ??
          (here.isInReach(name) ? CommonActions.navigate(name, params) : createPageAction(name, params)),
      ),
    replace: (name: ScreenName, params?: object) =>
      dispatch((state) => createStepAction(name, params) ?? createReplacement(state, name, params)),
    back() {
      const { route, shown } = here;
      if (shown) {
        dispatch(createStepBack(shown));
      } else if (here.canGoBack()) {
        dispatch(CommonActions.goBack());
      } else {
        const below = getBelow(nameToKindMap[route.name], "wide", route.params);
        // The steps of a form give back what they know.
        dispatch((state) => createReplacement(state, below, pickParams(below, route.params)));
      }
    },
    backTo: (name) =>
      dispatch(
        here.shown?.card.page === name
          ? createCardAction(here.shown.card)
          : (createStepAction(name) ?? createPageAction(name, undefined, { pop: true })),
      ),
    backWith(name, picked) {
      const step = createStepAction(name, { ...pickParams(name, here.shown?.params), ...picked });
      if (step) {
        dispatch(step);
      } else if (here.isInReach(name)) {
        backWith(name, picked);
      } else {
        dispatch(createPageAction(name, picked, { merge: true, pop: true }));
      }
    },
    home: () =>
      dispatch(CommonActions.navigate(ROOT, { state: { routes: [{ name: "ListWallets" }] } }, { pop: true })),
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

/** Shows a page. What lies over the pages makes way. */
function createPageAction(
  page: ScreenName,
  params?: object,
  how?: { merge?: boolean; pop?: boolean },
): NavigationAction {
  return CommonActions.navigate(ROOT, { screen: page, params, ...how }, { pop: true });
}

/** Shows a step in its card, or where the card's steps begin. The other cards of the page stay as they are. */
function createCardAction({ page, step, focusedCard }: WideCard, shown?: object): NavigationAction {
  return createPageAction(page, { focusedCard, [step]: shown }, { merge: true });
}

/** The same for a screen of the phone, if a card shows that one. */
function createStepAction(name: ScreenName, params?: object): NavigationAction | undefined {
  const card = getWideCard(name);
  return card && createCardAction(card, { kind: nameToKindMap[name], params });
}

/** To the step before, if that one is in the same card. */
function createStepBack({ card, kind, params }: ShownStep): NavigationAction {
  const below = getBelow(kind, "wide", params);
  return getWideCard(below) === card
    ? createCardAction(card, { kind: nameToKindMap[below], params: pickParams(below, params) })
    : createCardAction(card);
}

/** In the place of the last screen. A page takes that of all that lies over the pages. */
function createReplacement(state: NavigationState, name: ScreenName, params?: object): NavigationAction {
  if (state.routeNames.includes(name)) {
    return replaceLast(state, name, params);
  }
  return hasRouteInHistory(state, ROOT)
    ? createPageAction(name, params)
    : CommonActions.reset(createTabState(name, params));
}
