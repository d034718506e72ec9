/*
 * Drives the web version of pull-to-refresh with synthetic touches in a DOM. One test varies the
 * distance, the scroll position and the refreshing state; the other mounts and unmounts controls
 * and reads the style they share on the document element.
 */
import { act } from "react";
import { Text } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "../testing/render";
import { RefreshControl, ScrollView } from ".";

it("refreshes a list when the user pulls it down from the top", () => {
  const onRefresh = vi.fn();
  const list = (refreshing: boolean) => (
    <ScrollView
      testID="list"
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} title="Loading" />}
    >
      <Text testID="row">Row</Text>
    </ScrollView>
  );
  const { page, find, rerender } = render(list(false));
  const pull = (distance: number) =>
    act(() => {
      const touch = (type: string, pageY: number) => {
        // The event has to bubble, because it is dispatched on the row while the handlers sit on
        // the control around it.
        const event = new Event(type, { bubbles: true });
        const touches = [{ identifier: 1, pageY, target: find("row") }];
        find("row").dispatchEvent(
          Object.assign(event, { touches: type === "touchend" ? [] : touches, changedTouches: touches }),
        );
      };
      touch("touchstart", 100);
      touch("touchend", 100 + distance);
    });

  // 20 is below the required distance of 80. The next pull is long enough, but starts while the
  // list is scrolled down by 50.
  pull(20);
  find("list").scrollTop = 50;
  pull(200);
  expect(onRefresh).not.toHaveBeenCalled();
  find("list").scrollTop = 0;
  pull(200);
  expect(onRefresh).toHaveBeenCalledOnce();

  rerender(list(true));
  expect(page.textContent).toContain("Loading");
  // A touch that starts during a refresh isn't tracked, so the count stays at one.
  pull(200);
  expect(onRefresh).toHaveBeenCalledOnce();
});

it("turns off the browser's own pull-to-refresh while at least one list is mounted", () => {
  const lists = (...ids: string[]) => ids.map((id) => <RefreshControl key={id} refreshing={false} />);
  const { rerender } = render(lists("first", "second"));
  const getBehavior = (...ids: string[]) => {
    rerender(lists(...ids));
    return document.documentElement.style.overscrollBehaviorY;
  };
  // Removing the first control lowers the count from 2 to 1 and keeps "none". Removing the second
  // lowers it to 0, which clears the style.
  expect([getBehavior("second"), getBehavior()]).toEqual(["none", ""]);
});
