/** The product's name. It is also the title of screens that don't have their own. */
export const DEFAULT_ROUTE_NAME = "Tovrin Wallet";

/** Whether screens open with an animation by default. Each screen can override this. */
export const ANIMATION_ENABLED = true;
