/*
 * Follows a rating to where it leads: five stars open the app store, and two stars open a form
 * whose text goes to the server. The second flow makes the first attempt fail, sends the form
 * again, and then checks what the server received.
 */
import { CommonErrorCode } from "api";
import { expect } from "vitest";
import { flow, runInEachLayout } from "./harness";

runInEachLayout(() => {
  flow("a user who gives five stars is sent to the app store", async ({ fundedUser, device: { page } }) => {
    // The store opens in a page of its own, so the route belongs to the whole context. A route on
    // `page` wouldn't cover it.
    await page
      .context()
      .route("https://play.google.com/**", (route) => route.fulfill({ body: "Google Play" }));
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("rating");
    await fundedUser.pressAt("rate-5");
    const store = await fundedUser.openPage("rateModalScreen.goToGoogleStore");
    // Closing a page that is still loading can hang.
    await store.getByText("Google Play").waitFor();
    await fundedUser.closePage(store);
    await fundedUser.seesNoMore("rateModalScreen.titleWithRate");
  });

  flow("a user who gives two stars can say why", async ({ fundedUser, server }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("rating");
    await fundedUser.pressAt("rate-2");
    // The space at the end must be missing from the message that is checked below.
    await fundedUser.write("feedbackModalScreen.textareaPlaceholder", "The stars are too small. ");
    server.control.fault({
      target: "rating.create",
      kind: "error",
      error: { code: CommonErrorCode.InvalidParams },
    });
    await fundedUser.press("feedbackModalScreen.submitButton");
    await fundedUser.sees("authErrorScreen.title");
    await fundedUser.press("feedbackModalScreen.submitButton");
    await fundedUser.sees("support.messageSent");
    await fundedUser.seesNoMore("feedbackModalScreen.note");
    // The failed attempt may be among these calls, so only the last one is compared.
    const sent = server.control.calls("rating.create");
    expect(sent.at(-1)?.params).toEqual({
      rating: 2,
      message: "The stars are too small.",
      email: "demo@example.com",
    });
  });
});
