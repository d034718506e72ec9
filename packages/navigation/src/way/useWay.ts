import {
  CommonActions,
  type NavigationProp,
  StackActions,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import {
  getBelow,
  getWideCard,
  hasRouteInHistory,
  nameToKindMap,
  navigateToTab,
  pickShared,
  ROOT,
  type ScreenName,
  type ScreenParams,
  useRoot,
  type WideCard,
} from "core";
import { useEffect, useMemo, useRef } from "react";
import { useShownCard } from "./StepCard";
import type { PhoneParams } from "./screenProps";
import { createTabState, replaceScreen, useStackNavigateBack } from "./stackActions";

type ParamsOf<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

interface Navigation extends Pick<NavigationProp<PhoneParams>, "dispatch"> {
  getState(): { routeNames: string[] };
}

/**
 * The ways on and back. On the phone each step is a screen; in wide windows a card of a page may show it, and what lies
 * over that page makes way. An answer that comes after the user has left leads nowhere.
 */
export function useWay() {
  const { layoutHelperState, navigationContainer } = useRoot();
  const navigation = useNavigation<NavigationProp<PhoneParams>>();
  const route = useRoute();
  const shown = useShownCard();
  const navigateBack = useStackNavigateBack(navigation);
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useMemo(() => {
    // A screen that closes is still drawn for a moment, and one that is covered stays.
    const isHere = () => isMounted.current && navigation.isFocused();
    const showPage = (page: ScreenName, params?: object) =>
      navigationContainer.ref?.dispatch(
        CommonActions.navigate(ROOT, { screen: page, params, merge: params !== undefined }, { pop: true }),
      );
    const showStep = ({ page, step, focusedCard }: WideCard, name?: ScreenName, params?: object) =>
      showPage(page, { focusedCard, [step]: name && { kind: nameToKindMap[name], params } });
    /** Tells whether a card shows it. */
    const showInCard = (name: ScreenName, params?: object) => {
      const card = layoutHelperState.isLarge ? getWideCard(name) : undefined;
      if (card) {
        showStep(card, name, params);
      }
      return card !== undefined;
    };
    return {
      /** Over this screen, or to a main one. */
      open<Name extends ScreenName>(name: Name, ...[params]: ParamsOf<Name>): void {
        if (!isHere() || showInCard(name, params)) {
          return;
        }
        if (isInReach(navigation, name)) {
          navigation.dispatch(CommonActions.navigate(name, params));
        } else if (layoutHelperState.isLarge) {
          showPage(name, params);
        } else {
          navigateToTab(navigation, name, params as ScreenParams[Name]);
        }
      },
      /** In the place of this screen: the way back doesn't lead over it. */
      replace<Name extends ScreenName>(name: Name, ...[params]: ParamsOf<Name>): void {
        if (!isHere() || showInCard(name, params)) {
          return;
        }
        if (layoutHelperState.isLarge && !isInReach(navigation, name)) {
          // What lies over the pages makes way for one of them.
          showPage(name, params);
        } else {
          replaceScreen(navigation, name, params);
        }
      },
      /** To the screen below. In a card, and where a link opened this one alone, the table of routes knows it. */
      back(): void {
        if (!isHere()) {
          return;
        }
        if (shown) {
          const { card, step } = shown;
          const below = step && getBelow(step.kind, "wide", step.params);
          if (below && getWideCard(below) === card) {
            showStep(card, below, pickShared(below, step.params));
          } else {
            showStep(card);
          }
        } else if (navigation.canGoBack()) {
          navigation.goBack();
        } else {
          goBelow(navigation, route, layoutHelperState.isLarge ? "wide" : "phone");
        }
      },
      /** All since that screen is done. Where it was not open it opens, with its menu below it. */
      backTo(name: ScreenName): void {
        if (!isHere() || showInCard(name)) {
          return;
        }
        if (layoutHelperState.isLarge) {
          if (shown?.card.page === name) {
            showStep(shown.card);
          } else {
            showPage(name);
          }
          return;
        }
        navigation.dispatch((state) => {
          if (hasRouteInHistory(state, name)) {
            return CommonActions.navigate(name, undefined, { merge: true, pop: true });
          }
          const menu = getWideCard(name)?.page;
          const routes = [{ name: ROOT }, ...(menu ? [{ name: menu }] : []), { name }];
          return CommonActions.reset({ index: routes.length - 1, routes });
        });
      },
      /** To the form that asked, with what was picked for it. It keeps its other values. */
      backWith<Name extends ScreenName>(name: Name, picked: Partial<ScreenParams[Name]>): void {
        if (isHere()) {
          navigateBack(name, picked);
        }
      },
      /** To the main screens. */
      home(): void {
        if (isHere() && layoutHelperState.isLarge) {
          navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: "ListWallets" }] }));
        } else if (isHere()) {
          navigation.dispatch(({ routes }) =>
            routes.some(({ name }) => name === ROOT)
              ? StackActions.popTo(ROOT)
              : CommonActions.reset(createTabState("ListWallets")),
          );
        }
      },
      /** Writes into the route what the screen is to begin with in the other layout. */
      keep(typed: object): void {
        const { card, step } = shown ?? {};
        const params = card
          ? { [card.step]: step && { ...step, params: { ...step.params, ...typed } } }
          : typed;
        navigation.dispatch({ ...CommonActions.setParams(params), source: route.key });
      },
    };
  }, [layoutHelperState, navigateBack, navigationContainer, navigation, route, shown]);
}

/** Whether the navigators around the screen know it. */
function isInReach(navigation: NavigationProp<PhoneParams>, name: ScreenName): boolean {
  let navigator: NavigationProp<PhoneParams> | undefined = navigation;
  while (navigator && !navigator.getState().routeNames.includes(name)) {
    navigator = navigator.getParent();
  }
  return navigator !== undefined;
}

/** The way back from the only screen of the stack, or from the first page. */
export function goBelow(
  navigation: Navigation,
  { name, params }: { name: string; params?: object },
  layout: "phone" | "wide" = "phone",
): void {
  const kind = nameToKindMap[name];
  const below = kind ? getBelow(kind, layout, params) : "ListWallets";
  if (navigation.getState().routeNames.includes(below)) {
    // The steps of a form give back what they know.
    replaceScreen(navigation, below, (layout === "wide" ? pickShared(below, params) : undefined) as never);
  } else {
    navigation.dispatch(CommonActions.reset(createTabState(below)));
  }
}
