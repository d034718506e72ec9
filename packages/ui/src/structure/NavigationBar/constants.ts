/** The product's name. It is also the title of screens that don't have their own. */
export const DEFAULT_ROUTE_NAME = "Tovrin Wallet";

/** Whether screens are animated when they open, unless they have their own setting. */
export const ANIMATION_ENABLED = true;
