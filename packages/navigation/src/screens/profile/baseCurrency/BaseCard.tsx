import { type Root, RouteKind, type ScreenName, type TextKey, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { TabRow } from "ui";
import { BodyTag, CardHeader, ListCardContainer } from "ui/cards";
import { StepCard, type StepViews, useWay } from "../../../way";
import { BaseCurrencyList } from "./BaseCurrencyList";
import { BaseCryptoSettingsBindingState, BaseFiatSettingsBindingState } from "./BaseCurrencySettingsState";

/** The searches outlast a change between the lists. */
function createSteps(root: Root): StepViews<"profileBaseCurrency"> {
  const crypto = new BaseCryptoSettingsBindingState(root);
  const fiat = new BaseFiatSettingsBindingState(root);
  return {
    PROMPT_BASE_CRYPTO_ROUTE: () => <BaseCurrencyList state={crypto} />,
    PROMPT_BASE_FIAT_ROUTE: () => <BaseCurrencyList state={fiat} />,
  };
}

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

/** Both base currencies in the wide profile, one at a time. */
export const BaseCard = observer(function BaseCard() {
  const strings = useStrings();
  const way = useWay();
  const root = useRoot();
  const [steps] = useState(() => createSteps(root));
  return (
    <StepCard card="profileBaseCurrency" steps={steps} First={steps.PROMPT_BASE_CRYPTO_ROUTE}>
      {(list, shown = RouteKind.PROMPT_BASE_CRYPTO_ROUTE) => (
        <ListCardContainer>
          <CardHeader title={strings["profileSettingsScreen.baseTitle"]} />
          <BodyTag style={{ flexGrow: 0, paddingBottom: 0 }}>
            <TabRow
              items={TABS}
              active={({ kind }) => kind === shown}
              idKey={({ kind }) => kind}
              textKey={({ text }) => text}
              onPress={({ screen }) => way.open(screen)}
              style={{ marginBottom: 0 }}
            />
          </BodyTag>
          {list}
        </ListCardContainer>
      )}
    </StepCard>
  );
});
