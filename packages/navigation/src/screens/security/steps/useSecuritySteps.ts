import { CommonActions, type NavigationProp, useNavigation } from "@react-navigation/native";
import {
  hasRouteInHistory,
  isSecuritySettingsPin,
  isSecuritySettingsTwoFa,
  nameToKindMap,
  ROOT,
  type ScreenName,
  type ScreenParams,
  SecuritySettingsCard,
  useRoot,
} from "core";
import { useEffect, useMemo, useRef } from "react";
import { type PhoneParams, replaceScreen } from "../../../helpers";
import type { CardKey } from "./SecurityCard";

type OptionalParams<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

interface CardStep {
  kind: string;
  params?: object;
}

const HOME: ScreenName = "ListSecuritySettings";

const CARDS: Record<CardKey, SecuritySettingsCard> = {
  focusedTwoFa: SecuritySettingsCard.TwoFa,
  focusedPin: SecuritySettingsCard.Pin,
  focusedSessions: SecuritySettingsCard.Sessions,
};

/**
 * Leads from step to step of a security setting. On the phone each is a screen; in wide windows the settings page shows
 * it in a card. What lies over that page, a prompt, makes way. An answer that comes after the user has left leads nowhere.
 */
export function useSecuritySteps() {
  const { layoutHelperState, navigationContainer } = useRoot();
  const navigation = useNavigation<NavigationProp<PhoneParams>>();
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useMemo(() => {
    const goTo = (card: CardKey, step: CardStep | undefined, goOnPhone: () => void) => {
      // A screen that closes is still drawn for a moment, and one that is covered stays.
      const isHere = isMounted.current && navigation.isFocused();
      if (isHere && layoutHelperState.isLarge) {
        navigationContainer.ref?.dispatch(
          CommonActions.navigate(
            ROOT,
            { screen: HOME, params: { focusedCard: CARDS[card], [card]: step }, merge: true },
            { pop: true },
          ),
        );
      } else if (isHere) {
        goOnPhone();
      }
    };
    /** Leaves no step above the screen, and the menu below it. */
    const returnTo = (name: ScreenName) =>
      navigation.dispatch((state) => {
        if (hasRouteInHistory(state, name)) {
          return CommonActions.navigate(name, undefined, { merge: true, pop: true });
        }
        const routes = [{ name: ROOT }, { name: HOME }, ...(name === HOME ? [] : [{ name }])];
        return CommonActions.reset({ index: routes.length - 1, routes });
      });
    return {
      open<Name extends ScreenName>(name: Name, ...[params]: OptionalParams<Name>): void {
        goTo(getCard(name), { kind: nameToKindMap[name], params }, () =>
          navigation.dispatch(CommonActions.navigate(name, params)),
        );
      },
      /** The way back does not lead over the current screen. */
      replace<Name extends ScreenName>(name: Name, ...[params]: OptionalParams<Name>): void {
        goTo(getCard(name), { kind: nameToKindMap[name], params }, () =>
          replaceScreen(navigation, name, params),
        );
      },
      /** The steps up to here are done. */
      backTo(name: ScreenName): void {
        goTo(getCard(name), { kind: nameToKindMap[name] }, () => returnTo(name));
      },
      /** Back to where all steps begin: the phone's menu, the first view of the card. */
      leave(card: CardKey): void {
        goTo(card, undefined, () => returnTo(HOME));
      },
    };
  }, [layoutHelperState, navigationContainer, navigation]);
}

function getCard(name: ScreenName): CardKey {
  const kind = nameToKindMap[name];
  if (isSecuritySettingsTwoFa(kind)) {
    return "focusedTwoFa";
  }
  return isSecuritySettingsPin(kind) ? "focusedPin" : "focusedSessions";
}
