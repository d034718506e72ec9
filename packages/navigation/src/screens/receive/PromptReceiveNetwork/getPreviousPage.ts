interface State {
  history?: readonly unknown[];
}

/** The page of the wide layout that was on show before the current one. */
export function getPreviousPage(navigation: { getState(): State }): string | undefined {
  const previous = navigation.getState().history?.at(-1);
  return (previous as { name?: string } | undefined)?.name;
}
