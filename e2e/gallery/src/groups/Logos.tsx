/*
 * Renders one sample per family of logos and icons, so that their variants can be compared side by
 * side. The currency codes come from two space-separated lists that are split while rendering,
 * while the device and transaction samples loop over the values of enums from core, so a new enum
 * member appears here without a change to this code. Nothing here keeps state or reacts to
 * presses.
 */
import { PlatformType, TransactionFilterKind } from "core";
import { Fragment } from "react";
import { View } from "react-native";
import {
  CurrencyCircleLogo,
  DeviceIcon,
  ErrorWalletLogo,
  FiatCircleLogo,
  FlagIcon,
  MaintenanceWalletLogo,
  OrangeShapeBackground,
  SelectionCryptoTitle,
  SelectionCryptoTopMessage,
  TransactionFilterIcon,
  TransactionIcon,
} from "ui";
import { Sample } from "../Sample";

/**
 * A constant outside the component, so each sample shares one style object. The `as const` keeps
 * values such as "row" as literal types, which the style props demand; without it they would widen
 * to string. Wrapping matters because the currency samples hold far more logos than fit on one
 * line.
 */
const row = { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10 } as const;
/**
 * The codes are separated by exactly one space, because `split(" ")` would turn a double space
 * into an empty code. Each code also serves as a React key, so it must not occur twice, neither
 * here nor in the fiat list, which is joined to this one in the first sample.
 */
const CRYPTO =
  "BTC BCH USDC BUSD WBTC FTT LINK APE ROX SAND QNT AXS AAVE LDO CHZ XMR ETH WETH USDT SHIB HEX MATIC MANA BNB ZRQ SOL DOGE TRX LTC PEPE UNI DAI XRP TON POL HSH";
/**
 * Used twice: after the crypto codes in the first sample, and alone in the FiatCircleLogo sample,
 * where only EUR is active.
 */
const FIAT =
  "USD EUR RUB CNY GBP INR JPY KRW AUD CAD CHF SEK MXN NZD SGD HKD NOK BRL ZAR DDK TWD MYR UNKNOWN DKK";

/**
 * The first sample adds NEWCOIN and a lower-case btc to the 36 crypto and 24 fiat codes, which
 * gives 62 logos per size, plus a locked BTC. The lower-case btc doesn't clash with BTC, since
 * keys are case-sensitive. The flags likewise mix lower case, upper case and a code with a region.
 */
export function Logos() {
  return (
    <>
      <Sample title="CurrencyCircleLogo">
        {[40, 22].map((size) => (
          <View key={size} style={row}>
            {`${CRYPTO} ${FIAT} NEWCOIN btc`.split(" ").map((code) => (
              <CurrencyCircleLogo key={code} code={code} size={size} />
            ))}
            <CurrencyCircleLogo code="BTC" size={size} isLocked />
          </View>
        ))}
      </Sample>
      <Sample title="FiatCircleLogo">
        {[40, 22].map((size) => (
          <View key={size} style={row}>
            {FIAT.split(" ").map((code) => (
              <FiatCircleLogo key={code} code={code} size={size} active={code === "EUR"} />
            ))}
          </View>
        ))}
      </Sample>
      <Sample title="FlagIcon">
        <View style={row}>
          {["gb", "en", "pt_br", "de", "FR", "aq"].map((code) => (
            <FlagIcon key={code} code={code} />
          ))}
        </View>
      </Sample>
      <Sample title="DeviceIcon">
        <View style={row}>
          {Object.values(PlatformType).map((type) => (
            <DeviceIcon key={type} type={type} />
          ))}
        </View>
      </Sample>
      <Sample title="TransactionIcon, TransactionFilterIcon">
        <View style={row}>
          {Object.values(TransactionFilterKind).map((kind) => (
            <Fragment key={kind}>
              <TransactionIcon kind={kind} />
              <TransactionFilterIcon kind={kind} size={40} />
              <TransactionFilterIcon kind={kind} size={24} flat />
            </Fragment>
          ))}
        </View>
      </Sample>
      <Sample title="ErrorWalletLogo, MaintenanceWalletLogo">
        <View style={row}>
          <View style={{ width: 104 }}>
            <ErrorWalletLogo />
          </View>
          <View style={{ width: 104 }}>
            <MaintenanceWalletLogo />
          </View>
        </View>
      </Sample>
      <Sample title="SelectionCryptoTopMessage, SelectionCryptoTitle">
        <SelectionCryptoTopMessage
          texts={{ title: "emptyHistoryScreen.title", message: "qrCodeScreen.cantAskDesc" }}
        />
        <SelectionCryptoTopMessage
          isCentered
          texts={{ title: "emptyHistoryScreen.title", message: "qrCodeScreen.cantAskDesc" }}
        />
        <SelectionCryptoTitle title="Wallets" />
      </Sample>
      <Sample title="OrangeShapeBackground">
        <View style={{ height: 187, overflow: "hidden", backgroundColor: "#373E47" }}>
          <OrangeShapeBackground />
        </View>
      </Sample>
    </>
  );
}
