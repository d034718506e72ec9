import { useRoute } from "@react-navigation/native";
import { useRoot } from "core";
import { createContext, type ReactNode, useContext, useState } from "react";

/**
 * The shared states of each page, by route name. `page` is the key of the latest page with that name. Only the states
 * of that page are kept.
 */
type Memory = Map<string, { page: string; isLarge: boolean; states: Map<string, unknown> }>;

const PageStates = createContext<Memory | undefined>(undefined);

/**
 * Wraps both layouts, so that the states of `usePageLevelState` survive when the user opens another page or the layout
 * changes.
 */
export function PageLevelStateProvider({ children }: { children: ReactNode }) {
  const [memory] = useState<Memory>(() => new Map());
  return <PageStates value={memory}>{children}</PageStates>;
}

/**
 * Returns a state that the cards and steps of a page share. The state is kept when the user leaves the page and goes
 * back to it, but opening the page again creates a new state. If both layouts have this page, the state also survives a
 * change of layout.
 */
export function usePageLevelState<State>(name: string, create: () => State): State {
  const memory = useContext(PageStates);
  const { key: page, name: route } = useRoute();
  const { layoutHelperState } = useRoot();
  const [state] = useState(() => {
    const { isLarge } = layoutHelperState;
    const latest = memory?.get(route);
    const isSamePage = latest && (latest.page === page || latest.isLarge !== isLarge);
    const states = isSamePage ? latest.states : new Map<string, unknown>();
    memory?.set(route, { page, isLarge, states });
    const known = states.has(name) ? (states.get(name) as State) : create();
    states.set(name, known);
    return known;
  });
  return state;
}
