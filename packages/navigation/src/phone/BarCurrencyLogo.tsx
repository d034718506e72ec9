import { type RouteProp, useRoute } from "@react-navigation/native";
import { CurrencyCircleLogo } from "ui";

type Route = RouteProp<{ ShowWallet: { currencyCode?: string } | undefined }>;

/** Stands in the bar over a screen whose route names a currency. */
export function BarCurrencyLogo() {
  return <CurrencyCircleLogo code={useRoute<Route>().params?.currencyCode ?? ""} size={22} />;
}
