/*
 * Illustrations for cards, coins and wallets, whose drawings come from a dynamic import when an
 * icon is first shown.
 */
import { createLazyIcon } from "./createLazyIcon";

const load = () => import("../images/illustrationDrawings");

/**
 * Derived from the module itself, so a name that is missing from its `cards` fails the type check.
 */
type Drawings = Awaited<ReturnType<typeof load>>;

/**
 * Only the width is given, and `icon` uses it for the height too: 66 by 66.
 */
const onLight = (name: keyof Drawings["cards"]) =>
  createLazyIcon(async () => (await load()).cards[name].onLight, 66);

const onDark = (name: keyof Drawings["cards"]) =>
  createLazyIcon(async () => (await load()).cards[name].onDark, 66);

export const CardsNocryptoSvg = onLight("Cards");
export const CardsNocryptoDarkSvg = onDark("Cards");
export const CoinsNocryptoSvg = onLight("Coins");
export const CoinsNocryptoDarkSvg = onDark("Coins");
export const WalletNocryptoSvg = onLight("Wallet");
export const WalletNocryptoDarkSvg = onDark("Wallet");
export const CoinsExchangeSvg = onLight("Exchange");
export const CoinsExchangeDarkSvg = onDark("Exchange");
export const EmptyWalletSvg = createLazyIcon(async () => (await load()).singles.EmptyWallet, 70);
