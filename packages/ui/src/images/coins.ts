/*
 * Wraps the coin drawings in icons that fetch `coinDrawings` when they are needed, so importing
 * this module does not load the drawings. They sit in one module, so the first coin shown brings
 * in all of them. The `typeof import` is a type and loads nothing, but it makes a misspelt name a
 * compile error.
 */
import { createLazyIcon } from "../icons/createLazyIcon";

/** Coins fill the circle that they are shown in. */
const coin = (name: keyof typeof import("./coinDrawings")) =>
  createLazyIcon(async () => (await import("./coinDrawings"))[name], "100%");

export const AAVECircleSvg = coin("Aave");
export const AXSCircleSvg = coin("Axs");
export const ApeCircleSvg = coin("Ape");
export const BCHCircleSvg = coin("Bch");
export const BNBCircleSvg = coin("Bnb");
export const BUSDCircleSvg = coin("Busd");
/**
 * The string is the export name in `coinDrawings`, which often differs from the public name, as
 * "Btc" does here.
 */
export const BitcoinCircleSvg = coin("Btc");
export const CHZCircleSvg = coin("Chz");
export const DaiCircleSvg = coin("Dai");
export const DogeCircleSvg = coin("Doge");
export const EthereumCircleSvg = coin("Eth");
export const FTTCircleSvg = coin("Ftt");
export const HashCoinCircleSvg = coin("Hash");
export const HexCircleSvg = coin("Hex");
export const LDOCircleSvg = coin("Ldo");
export const LinkCircleSvg = coin("Link");
export const LtcCircleSvg = coin("Ltc");
export const ManaCircleSvg = coin("Mana");
export const MaticCircleSvg = coin("Matic");
/**
 * A separate component from `MaticCircleSvg`, although both show the same drawing.
 */
export const MaticPolygonCircleSvg = coin("Matic");
export const MoneroCircleSvg = coin("Xmr");
export const PepeCircleSvg = coin("Pepe");
export const PolCircleSvg = coin("Pol");
export const QNTCircleSvg = coin("Qnt");
export const RoboxCircleSvg = coin("Robox");
export const SOLCircleSVG = coin("Sol");
export const SandCircleSvg = coin("Sand");
export const ShibainuCircleSvg = coin("Shib");
export const TetherCircleSvg = coin("Usdt");
export const TonCircleSvg = coin("Ton");
export const TrxCircleSvg = coin("Trx");
/** The USDC coin. The dollar is called `UsdCircleSvg`. */
export const USDCircleSvg = coin("Usdc");
export const UniCircleSvg = coin("Uni");
export const WBTCCircleSvg = coin("Wbtc");
export const WETHCircleSvg = coin("Weth");
export const XRPCircleSvg = coin("Xrp");
export const ZRQCircleSvg = coin("Zrq");
