// What kind of phone it is, as its parts and its screen have to agree on it.

/** Pixels in a point. */
export const DENSITY = 3;

/** The part of the window's edges that belongs to the system, in points. */
export const BARS = { top: 24, bottom: 24, left: 0, right: 0 };

export const ANDROID = { version: "15", level: 35 };

/** Where an emulator finds this computer. Here that leads to the server of the flow. */
export const EMULATOR_HOST = "10.0.2.2:8787";
