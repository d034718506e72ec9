import { type Path, PathImpl, pushPathToChain } from "common";
import { type CommonNavigationState, definitions } from "./Route";
import type { PathParts } from "./routeParams";

/**
 * Returns the path of the visible screen. If the route's `chain` is "always", the path also contains the path of the
 * previous screen.
 */
export function stateToPath(state: CommonNavigationState): Path {
  const entry = state.at(-1);
  if (!entry) {
    return new PathImpl([]);
  }
  if (entry.path) {
    return entry.path;
  }
  const { segment, places, params = {}, chain } = definitions.get(entry.route.kind) ?? {};
  const values: Record<string, unknown> = { ...entry.route.params };
  const parts: PathParts = { segments: [segment], query: {} };
  if (places) {
    parts.segments.push(...places.write(values));
  } else {
    for (const [name, param] of Object.entries(params)) {
      param.write?.(values[name], parts);
    }
  }
  const path = new PathImpl(parts.segments, parts.query);
  return chain === "always" ? pushToChainIfPossible(path, state) : path;
}

export function pushToChainIfPossible(path: Path, state: CommonNavigationState): Path {
  return state.length < 2 ? path : pushPathToChain(path, stateToPath(state.slice(0, -1)));
}
