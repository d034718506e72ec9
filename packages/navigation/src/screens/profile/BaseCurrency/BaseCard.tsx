/*
 * Shows the crypto and the fiat list in one card, one tab at a time. The selected tab isn't kept
 * in the component but in the route's parameters: a press on a tab writes them, the route changes,
 * and the card renders again with the other list. Other code can therefore select a tab by setting
 * the same parameters.
 */
import { CommonActions, type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { type FocusedParams, ProfileCard, RouteKind, type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { TabRow } from "ui";
import { BodyTag, CardHeader, LgProfileCardContainer } from "ui/cards";
import { BaseCurrencyList } from "./BaseCurrencyList";

/**
 * `kind` selects the list, while `route` is what a press writes into the route's parameters.
 */
const TABS: { kind: "crypto" | "fiat"; route: RouteKind; text: TextKey; testID: string }[] = [
  {
    kind: "crypto",
    route: RouteKind.PROMPT_BASE_CRYPTO_ROUTE,
    text: "profileSettingsScreen.baseCrypto",
    testID: "profile_default_crypto_btn",
  },
  {
    kind: "fiat",
    route: RouteKind.PROMPT_BASE_FIAT_ROUTE,
    text: "profileSettingsScreen.baseFiat",
    testID: "profile_default_fiat_btn",
  },
];

/** Both base currencies in the wide profile. The page's route knows which of them is on show. */
export const BaseCard = observer(function BaseCard() {
  const strings = useStrings();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ ShowProfile: FocusedParams | undefined }>>();
  // Anything other than the fiat route counts as crypto, including a page that was opened without
  // parameters.
  const isFiat = params?.focusedBaseCurrency?.kind === RouteKind.PROMPT_BASE_FIAT_ROUTE;
  // Also the key of the list. The list creates its state only once, so without a new key it would
  // go on showing crypto currencies under the fiat tab.
  const kind = isFiat ? "fiat" : "crypto";
  return (
    <LgProfileCardContainer>
      <CardHeader title={strings["profileSettingsScreen.baseTitle"]} />
      <BodyTag>
        <TabRow
          items={TABS}
          active={(tab) => tab.kind === kind}
          idKey={(tab) => tab.kind}
          textKey={({ text }) => text}
          onPress={({ route }) =>
            navigation.dispatch(
              CommonActions.setParams({
                focusedCard: ProfileCard.BaseCurrency,
                focusedBaseCurrency: { kind: route },
              }),
            )
          }
          style={{ marginBottom: 15 }}
        />
        <BaseCurrencyList key={kind} kind={kind} />
      </BodyTag>
    </LgProfileCardContainer>
  );
});
