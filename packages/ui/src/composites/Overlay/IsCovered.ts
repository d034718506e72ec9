import { createContext } from "react";

/** For all that the sign-in may cover: true while it does. Then nothing of it shows, and the back button isn't its own. */
export const IsCovered = createContext(false);
