/*
 * Turns the parameters of a payment link into navigation routes and resets the app to them. The
 * work runs in a retry controller, started once the app is ready to make requests and again when
 * the user asks for it. Failures come back through the controller's outcome, which drives both the
 * error message and the switch to the retry screen.
 */
import { CANCELLATION_ERROR, REJECTED, UNKNOWN_ERROR, USER_CANCELLATION_ERROR } from "common";
import { type CommonNavigationState, createCancellationError, type RouteParams, useRoot } from "core";
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { RetryTaskControllerImpl } from "./RetryTaskControllerImpl";
import { FailedRedirectionScreen, PendingRedirectionScreen } from "./redirectionScreens";
import { useTaskStatus } from "./useTaskStatus";

interface Props {
  params: RouteParams<"REDIRECT_TO_SEND_ROUTE">;
  resetRoot: (routes: CommonNavigationState) => void;
  listWallets: () => void;
}

const MESSAGE_TIMEOUT = 5000;

/**
 * Opens the send form for a payment link. If the link can't be used, opens the list of scanned QR codes instead, which
 * says why.
 */
export const RedirectToSendContainer = observer(function RedirectToSendContainer({
  params,
  resetRoot,
  listWallets,
}: Props) {
  const { addressUriHelper, appStateHelper, errorParser, errorRepository, flashMessage } = useRoot();
  // The state initializer runs once, so one controller serves all renders. Its task keeps the
  // `params` and `resetRoot` of the first render.
  const [controller] = useState(
    () =>
      new RetryTaskControllerImpl(
        async (signal) => {
          const routes = await addressUriHelper.prepareRedirection(params, { signal });
          // The user may have left while the routes were being prepared. Without this check, a
          // late result would still reset the navigation.
          if (signal.aborted) {
            return createCancellationError({ errorRepository }, signal);
          }
          if (routes.success) {
            resetRoot(routes.right);
          }
          return routes;
        },
        (raw) => errorRepository.create({ kind: UNKNOWN_ERROR, raw }),
      ),
  );
  // The status is undefined until the first run, so the pending screen also covers the wait for
  // the app to become ready.
  const status = useTaskStatus(controller.state);

  useEffect(
    () =>
      controller.state.outcome.listen(REJECTED, (failure) => {
        // Leaving the screen also ends in a rejection, which needs no message.
        if (failure.kind !== CANCELLATION_ERROR && failure.kind !== USER_CANCELLATION_ERROR) {
          const { summary, details } = errorParser.describe(failure);
          flashMessage.showMessage({
            title: summary,
            text: details,
            variant: "danger",
            timeout: MESSAGE_TIMEOUT,
          });
        }
      }),
    [controller, errorParser, flashMessage],
  );
  // `fireImmediately` covers an app that is ready at mount. If readiness is lost and regained, the
  // task runs again, and `execute` aborts a run that is still going.
  useEffect(() => {
    const stop = reaction(
      () => appStateHelper.isReadyToMakeRequests,
      (isReady) => {
        if (isReady) {
          controller.execute();
        }
      },
      { fireImmediately: true },
    );
    // Stop the reaction first, so that it can't start a new run after the cancellation.
    return () => {
      stop();
      controller.cancel();
    };
  }, [controller, appStateHelper]);

  // Cancel before navigating, so that a run still in progress can't replace the screen opened
  // here.
  const leave = () => {
    controller.cancel();
    listWallets();
  };
  return status === REJECTED ? (
    <FailedRedirectionScreen onTryAgain={() => controller.execute()} onBackToTheApp={leave} />
  ) : (
    <PendingRedirectionScreen onCancel={leave} />
  );
});
