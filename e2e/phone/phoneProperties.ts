// The properties of the simulated phone. Both the process that runs the app and the browser page use them.

/** Pixels per point. */
export const DENSITY = 3;

/** How much of each edge of the window the system bars cover, in points. */
export const BARS = { top: 24, bottom: 24, left: 0, right: 0 };

export const ANDROID = { version: "15", level: 35 };

/**
 * The address at which an emulator reaches the sandbox on this computer. The simulated phone replaces it with the
 * address of the flow's own server.
 */
export const EMULATOR_HOST = "10.0.2.2:8787";
