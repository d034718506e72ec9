export * from "./AppStateHelperService";
export * from "./useReadiness";
