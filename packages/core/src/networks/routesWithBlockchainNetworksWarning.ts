/*
 * Names the routes on which a blockchain network's warning can appear.
 */
import { RouteKind } from "../navigation/routeModel";

export const routesWithBlockchainNetworksWarning: ReadonlySet<RouteKind> = new Set([
  RouteKind.PROMPT_OUTPUT_ADDRESS_ROUTE,
  RouteKind.SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE,
]);
