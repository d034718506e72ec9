import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  StackActions,
  useNavigation,
} from "@react-navigation/native";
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
import { useMemo } from "react";
import { type PhoneParams, replaceScreen } from "../../../helpers";
import type { CardKey } from "./SecurityCard";

type OptionalParams<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

const HOME: ScreenName = "ListSecuritySettings";

const CARDS: Record<CardKey, SecuritySettingsCard> = {
  focusedTwoFa: SecuritySettingsCard.TwoFa,
  focusedPin: SecuritySettingsCard.Pin,
  focusedSessions: SecuritySettingsCard.Sessions,
};

/**
 * Leads from step to step of a security setting. On the phone each is a screen; in wide windows the settings page shows
 * it in a card. What lies over that page, a prompt, makes way.
 */
export function useSecuritySteps() {
  const { layoutHelperState, navigationContainer } = useRoot();
  const navigation = useNavigation<NavigationProp<PhoneParams>>();
  return useMemo(() => {
    const showInCard = (card: CardKey, step?: { kind: string; params?: object }) =>
      navigationContainer.ref?.dispatch(
        CommonActions.navigate(
          ROOT,
          { screen: HOME, params: { focusedCard: CARDS[card], [card]: step }, merge: true },
          { pop: true },
        ),
      );
    /** Leaves no step above the screen, and the menu below it. */
    const returnTo = (
      name: ScreenName,
      way: NavigationAction = CommonActions.navigate(name, undefined, { merge: true, pop: true }),
    ) =>
      navigation.dispatch((state) => {
        if (hasRouteInHistory(state, name)) {
          return way;
        }
        const routes = [{ name: ROOT }, { name: HOME }, ...(name === HOME ? [] : [{ name }])];
        return CommonActions.reset({ index: routes.length - 1, routes });
      });
    return {
      open<Name extends ScreenName>(name: Name, ...[params]: OptionalParams<Name>): void {
        if (layoutHelperState.isLarge) {
          showInCard(getCard(name), { kind: nameToKindMap[name], params });
        } else {
          navigation.dispatch(CommonActions.navigate(name, params));
        }
      },
      /** The way back does not lead over the current screen. */
      replace<Name extends ScreenName>(name: Name, ...[params]: OptionalParams<Name>): void {
        if (layoutHelperState.isLarge) {
          showInCard(getCard(name), { kind: nameToKindMap[name], params });
        } else {
          replaceScreen(navigation, name, params);
        }
      },
      /** The steps up to here are done. */
      backTo(name: ScreenName): void {
        if (layoutHelperState.isLarge) {
          showInCard(getCard(name), { kind: nameToKindMap[name] });
        } else {
          returnTo(name);
        }
      },
      /** The same from a sheet: the screen takes its place, so that what lies below is still one step back. */
      goOnTo(name: ScreenName): void {
        if (layoutHelperState.isLarge) {
          showInCard(getCard(name), { kind: nameToKindMap[name] });
        } else {
          returnTo(name, StackActions.replace(name));
        }
      },
      /** Back to where all steps begin: the phone's menu, the first view of the card. */
      leave(card: CardKey): void {
        if (layoutHelperState.isLarge) {
          showInCard(card);
        } else {
          returnTo(HOME);
        }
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
