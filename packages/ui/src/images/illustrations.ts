/*
 * Gives every illustration a component that fetches its drawing on demand. The three helpers pass
 * `createLazyIcon` a loader and a size; the loader imports the drawings module, then picks one
 * picture from `prompts` or `singles`. The size is stated here because it is needed apart from the
 * drawing, which arrives later.
 */
import { createLazyIcon } from "../icons/createLazyIcon";

/**
 * A type import is erased when the code is compiled, so checking the names against the drawings
 * doesn't load them.
 */
type Drawings = typeof import("./illustrationDrawings");

/**
 * Every loader can call this, because the module system evaluates a module once and hands later
 * imports the same one.
 */
const load = () => import("./illustrationDrawings");

/**
 * The height defaults to the width: `onLight("AddWallet", 100)` is 100 by 100, while `CoinToCoin`
 * passes 107 and 97 to match its view box.
 */
const onLight = (name: keyof Drawings["prompts"], width = 120, height = width) =>
  createLazyIcon(async () => (await load()).prompts[name].onLight, width, height);

const onDark = (name: keyof Drawings["prompts"], width = 120, height = width) =>
  createLazyIcon(async () => (await load()).prompts[name].onDark, width, height);

const single = (name: keyof Drawings["singles"], width = 120, height = width) =>
  createLazyIcon(async () => (await load()).singles[name], width, height);

// The names are inconsistent. In some, "Dark" and "Light" describe the picture, and in others the page behind it.
export const AddWalletSvg = onLight("AddWallet", 100);
export const AddWalletDarkSvg = onDark("AddWallet", 100);
export const BucketSvg = onLight("Bucket");
export const BucketLightSvg = onDark("Bucket");
export const CloseAppSvg = onLight("CloseApp");
export const CloseAppDarkSvg = onDark("CloseApp");
export const CoinToCoinLightSvg = onLight("CoinToCoin", 107, 97);
export const CoinToCoinDarkSvg = onDark("CoinToCoin", 107, 97);
/**
 * Here "Dark" is the drawing for light pages, the opposite of `AddWalletDarkSvg`. Go by the
 * helper, not by the suffix.
 */
export const GearCheckedDarkSvg = onLight("GearChecked", 90);
export const GearCheckedLightSvg = onDark("GearChecked", 90);
export const HeartDarkSvg = onLight("Heart");
export const HeartSvg = onDark("Heart");
export const ReceiptSvg = onLight("Receipt");
export const ReceiptDarkSvg = onDark("Receipt");
export const ReceiptErrorSvg = onLight("ReceiptError");
export const ReceiptDarkErrorSvg = onDark("ReceiptError");
export const ShieldsSvg = onLight("Shields");
export const ShieldsDarkSvg = onDark("Shields");
export const UfoLightSvg = onLight("Ufo");
export const UfoDarkSvg = onDark("Ufo");
export const UserCardSvg = onLight("UserCard");
export const UserCardDarkSvg = onDark("UserCard");
export const WaitingSvg = onLight("Waiting");
export const WaitingDarkSvg = onDark("Waiting");

export const CircleStatisticSvg = single("Statistic", 60);
export const ExchangeSvg = single("Exchange", 100);
export const HistorySvg = single("History");
export const IMacSvg = single("IMac");
export const KeysSvg = single("Keys", 78, 81);
export const LockSvg = single("Lock");
export const LockSecureSvg = single("LockSecure", 78, 81);
export const NewspaperSvg = single("Newspaper");
export const PadlockSvg = single("Padlock");
export const PhoneSvg = single("Phone");

export const LgAffEarnings = single("AffiliateWeek", 120, 90);
export const LgAffEarningsMonth = single("AffiliateMonth", 120, 90);
/**
 * This name and the next share one drawing, so a change to `AffiliateUsers` shows in both places.
 */
export const LgAffLastUser = single("AffiliateUsers", 120, 90);
export const LgAffUser = single("AffiliateUsers", 120, 90);

export const TransactionReportSvg = single("TransactionReport", 121, 120);
