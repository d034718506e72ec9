interface Route {
  readonly kind: string;
  readonly params?: object;
}

export interface NavigationRoot {
  readonly navigationContainerState: { readonly latestState?: readonly { readonly route: Route }[] };
}

export function getCurrentRoute(root: NavigationRoot): Route | undefined {
  return root.navigationContainerState.latestState?.at(-1)?.route;
}
