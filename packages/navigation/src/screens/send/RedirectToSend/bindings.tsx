import { CommonActions } from "@react-navigation/native";
import { commonToLarge, commonToSmall, ROOT } from "core";
import { useCallback } from "react";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { QrRedirectContainer } from "./QrRedirectContainer";
import { RedirectToSendContainer } from "./RedirectToSendContainer";

const PHONE_HOME = CommonActions.reset({ index: 0, routes: [{ name: ROOT }] });
const WIDE_HOME = CommonActions.reset({ index: 0, routes: [{ name: "ListWallets" }] });

export function RedirectToSendBinding({ navigation, route }: PhoneScreenProps<"RedirectToSend">) {
  return (
    <RedirectToSendContainer
      params={route.params}
      resetRoot={(routes) => navigation.dispatch(CommonActions.reset(commonToSmall(routes)))}
      listWallets={() => navigation.dispatch(PHONE_HOME)}
    />
  );
}

export function LargeRedirectToSendBinding({ navigation, route }: WidePageProps<"RedirectToSend">) {
  return (
    <RedirectToSendContainer
      params={route.params}
      resetRoot={(routes) => navigation.getParent()?.dispatch(CommonActions.reset(commonToLarge(routes)))}
      listWallets={() => navigation.dispatch(WIDE_HOME)}
    />
  );
}

export function QrRedirectBinding({ navigation }: PhoneScreenProps<"QrRedirect">) {
  return (
    <QrRedirectContainer navigateToRoot={useCallback(() => navigation.dispatch(PHONE_HOME), [navigation])} />
  );
}

export function LargeQrRedirectBinding({ navigation }: WidePageProps<"QrRedirect">) {
  return (
    <QrRedirectContainer navigateToRoot={useCallback(() => navigation.dispatch(WIDE_HOME), [navigation])} />
  );
}
