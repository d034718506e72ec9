/** The title of a screen that doesn't have its own. */
export const DEFAULT_ROUTE_NAME = "Tovrin Wallet";

/** Whether screens slide in. */
export const ANIMATION_ENABLED = true;
