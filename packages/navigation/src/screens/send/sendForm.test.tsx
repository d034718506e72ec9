import { act } from "react";
import { expect, it } from "vitest";
import { openPhone } from "../../testing/openPhone";

it("leads the keyboard from field to field, and to the comment only while that is open", async () => {
  const { show, settle, find, click } = await openPhone("demo2fa");
  await show("PromptOutputAddress", { walletId: "demo2fa-4" });
  const goOnFrom = async (field: string) => {
    act(() => find(field).focus());
    act(() => {
      find(field).dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true }));
    });
    await settle();
    return (document.activeElement as HTMLElement).dataset.testid;
  };
  expect(await goOnFrom("wallet-input")).toBe("amount-input");
  expect(await goOnFrom("amount-input")).toBeUndefined();
  await click("comment_show_btn");
  expect(await goOnFrom("amount-input")).toBe("comment-input");
});
