import { CommonActions, type NavigationProp, useNavigation } from "@react-navigation/native";
import {
  isSecuritySettingsPin,
  isSecuritySettingsTwoFa,
  nameToKindMap,
  ROOT,
  type ScreenName,
  type ScreenParams,
  SecuritySettingsCard,
  useRoot,
} from "core";
import { useContext, useMemo } from "react";
import { type PhoneParams, replaceScreen } from "../../../helpers";
import { type CardKey, CurrentCard } from "./SecurityCard";

type OptionalParams<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

/**
 * Leads from step to step of a security setting. On the phone each is a screen; in wide windows the settings page shows
 * it in a card.
 */
export function useSecuritySteps() {
  const { layoutHelperState, navigationContainer } = useRoot();
  const navigation = useNavigation<NavigationProp<PhoneParams>>();
  const card = useContext(CurrentCard);
  return useMemo(() => {
    const showInCard = (key: CardKey, step?: { kind: string; params?: object }) =>
      navigationContainer.ref?.dispatch(
        CommonActions.navigate(
          ROOT,
          {
            screen: "ListSecuritySettings",
            params: { focusedCard: CARDS[key], [key]: step },
            merge: true,
          },
          // What lies over the page has done its part.
          { pop: true },
        ),
      );
    return {
      open<Name extends ScreenName>(name: Name, ...[params]: OptionalParams<Name>): void {
        if (layoutHelperState.isLarge) {
          showInCard(getCard(name), { kind: nameToKindMap[name], params });
        } else {
          navigation.dispatch(CommonActions.navigate(name, params));
        }
      },
      /** The way back does not lead over the current step. */
      replace<Name extends ScreenName>(name: Name, ...[params]: OptionalParams<Name>): void {
        if (layoutHelperState.isLarge) {
          showInCard(getCard(name), { kind: nameToKindMap[name], params });
        } else {
          replaceScreen(navigation, name, params);
        }
      },
      /** Back to where the steps began: the menu of the phone, the first view of the card. */
      leave(): void {
        if (card) {
          showInCard(card);
        } else {
          navigation.dispatch(CommonActions.navigate("ListSecuritySettings", undefined, { pop: true }));
        }
      },
    };
  }, [layoutHelperState, navigationContainer, navigation, card]);
}

const CARDS: Record<CardKey, SecuritySettingsCard> = {
  focusedTwoFa: SecuritySettingsCard.TwoFa,
  focusedPin: SecuritySettingsCard.Pin,
  focusedSessions: SecuritySettingsCard.Sessions,
};

function getCard(name: ScreenName): CardKey {
  const kind = nameToKindMap[name];
  if (isSecuritySettingsTwoFa(kind)) {
    return "focusedTwoFa";
  }
  return isSecuritySettingsPin(kind) ? "focusedPin" : "focusedSessions";
}
