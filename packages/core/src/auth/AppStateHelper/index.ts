export { AppStateHelperService } from "./AppStateHelperService";
export { useGetIsReadyToMakeRequests, useGetIsReadyToShowUserInterface } from "./useGetIsReadyToMakeRequests";
