/*
 * Shows two tabs with the list of the selected one beneath them. Pressing a tab opens a screen
 * through the app's navigation. StepCard then hands the matching list and the kind of the route to
 * the function below, which marks the tab. The card keeps no selection of its own, so links and
 * the back button move the tabs as well.
 */
import { RouteKind, type ScreenName, type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { TabRow } from "ui";
import { BodyTag, CardHeader, ListCardContainer } from "ui/cards";
import { StepCard, type StepViews, useAppNavigation } from "../../../appNavigation";
import { BaseCurrencyList } from "./BaseCurrencyList";

/**
 * The lists get no `onDone`, so they use the titles for the card and stay open after a choice.
 */
const STEPS: StepViews<"profileBaseCurrency"> = {
  PROMPT_BASE_CRYPTO_ROUTE: () => <BaseCurrencyList kind="crypto" />,
  PROMPT_BASE_FIAT_ROUTE: () => <BaseCurrencyList kind="fiat" />,
};

/**
 * `kind` marks the active tab and `screen` is what a press opens. Both must stand for the same
 * place, or pressing one tab would highlight another.
 */
const TABS: { kind: RouteKind; screen: ScreenName; text: TextKey; testID: string }[] = [
  {
    kind: RouteKind.PROMPT_BASE_CRYPTO_ROUTE,
    screen: "PromptBaseCryptoSetting",
    text: "profileSettingsScreen.baseCrypto",
    testID: "profile_default_crypto_btn",
  },
  {
    kind: RouteKind.PROMPT_BASE_FIAT_ROUTE,
    screen: "PromptBaseFiatSetting",
    text: "profileSettingsScreen.baseFiat",
    testID: "profile_default_fiat_btn",
  },
];

/**
 * Lets the user choose their two base currencies on the profile page of the wide layout. Each of the two has a tab with
 * its own list.
 */
export const BaseCard = observer(function BaseCard() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // Without a route of this card, the crypto list is shown. `First` and the default of `shown`
  // must agree, or the marked tab wouldn't fit the list.
  return (
    <StepCard card="profileBaseCurrency" steps={STEPS} First={STEPS.PROMPT_BASE_CRYPTO_ROUTE}>
      {(list, shown = RouteKind.PROMPT_BASE_CRYPTO_ROUTE) => (
        <ListCardContainer>
          <CardHeader title={strings["profileSettingsScreen.baseTitle"]} />
          <BodyTag style={{ flexGrow: 0, paddingBottom: 0 }}>
            <TabRow
              items={TABS}
              active={({ kind }) => kind === shown}
              idKey={({ kind }) => kind}
              textKey={({ text }) => text}
              onPress={({ screen }) => appNavigation.open(screen)}
              style={{ marginBottom: 0 }}
            />
          </BodyTag>
          {list}
        </ListCardContainer>
      )}
    </StepCard>
  );
});
