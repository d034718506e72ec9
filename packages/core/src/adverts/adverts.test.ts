/*
 * Covers how long a closed advert stays hidden, which advert is chosen next, and how its texts and
 * images are picked. The first test runs a whole app against a test server, while the others build
 * the classes directly from small records.
 */
import type { Advert, SizedImages } from "api";
import { describe, expect, it } from "vitest";
import { createTestRoot } from "../testing";
import { AdSuspensionQueryImpl, AdvertHelperImpl, CompactAdvertSpot } from ".";

/**
 * In seconds, unlike the times from `Date.now()`.
 */
const CLOSE_TIME = 600;

function createAdvert(id: string, change: Partial<Advert> = {}): Advert {
  return { id, spot: "splash_mobile", type: "mobile", title: id, body: "", image: {}, icon: {}, ...change };
}

it("hides a closed advert for as long as the server says, even if the app is restarted", async () => {
  const { root, server, signIn, restart } = await createTestRoot();
  // Both adverts have the id "a" and differ only in their spot, so that closing them changes the
  // same stored record.
  server.config({
    adverts: [
      createAdvert("a", { options: { close_time: CLOSE_TIME } }),
      createAdvert("a", { spot: "new_modal_mobile" }),
    ],
  });
  await signIn("Ann");
  const { splashMobile, newModalMobile } = root.adVisibilityState;
  expect(splashMobile.adToDisplay?.id).toBe("a");
  const closedAt = Date.now();
  // Neither closing waits for the other. If one overwrote the other's change, the stored record
  // below would lack a spot.
  await Promise.all([splashMobile.hideAd(closedAt), newModalMobile.hideAd(closedAt)]);
  expect([splashMobile.adToDisplay, newModalMobile.adToDisplay]).toEqual([undefined, undefined]);
  expect(await root.jsonKeyValueStore.get("ads")).toMatchObject({
    right: {
      bySpotById: {
        a: {
          bySpot: {
            [CompactAdvertSpot.splash_mobile]: { at: Math.floor(closedAt / 1000) },
            [CompactAdvertSpot.new_modal_mobile]: { at: Math.floor(closedAt / 1000) },
          },
        },
      },
    },
  });

  const next = await restart();
  // Until the app is ready, a missing advert could simply mean that none has been loaded.
  await next.until(() => next.root.appStateHelper.isReadyToMakeRequests);
  const isDue = () => next.root.adVisibilityState.splashMobile.adToDisplay !== undefined;
  // Counts from the stored second, not from the exact closing time: closed at 5900 ms, the advert
  // returns at (5 + 600) * 1000 = 605000 ms.
  const end = (Math.floor(closedAt / 1000) + CLOSE_TIME) * 1000;
  await next.tick(end - 1 - Date.now());
  expect(isDue()).toBe(false);
  await next.tick(1);
  expect(isDue()).toBe(true);
});

it("picks an advert that was never closed, or else the one that was closed longest ago", () => {
  // Without an argument, the entry exists but has no time.
  const closed = (at?: number) => ({ bySpot: { [CompactAdvertSpot.splash_mobile]: { at } } });
  const select = (bySpotById: Record<string, ReturnType<typeof closed>>) =>
    new AdSuspensionQueryImpl({ bySpotById }).selectLongestIntact(["a", "b", "c"], "splash_mobile");
  // "b" has no entry at all, so it wins over "c", which was closed longest ago.
  expect(select({ a: closed(100), c: closed(50) })).toBe("b");
  // "b" and "c" tie at 50, and the later one in the list wins.
  expect(select({ a: closed(100), b: closed(50), c: closed(50) })).toBe("c");
  // An entry without a time counts as never closed.
  expect(select({ a: closed(), b: closed(50), c: closed(50) })).toBe("a");
});

describe("AdvertHelperImpl", () => {
  const prepare = (change: Partial<Advert>, languageCode: "de" | "en" = "de", pixelRatio = 2) =>
    new AdvertHelperImpl({
      deviceScreenState: { pixelRatio },
      userPreferenceState: { languageCode },
    }).localizeAndPickImages(createAdvert("a", change));

  it.each([
    ["plain", "plain"],
    [{ de: "deutsch", en: "english" }, "deutsch"],
    [{ de: "", en: "english" }, ""],
    [{ en: "english" }, "english"],
    [{ fr: "français" }, ""],
  ])("shows the advert title %j to German users as %j", (title, text) => {
    // An empty German text is kept as it is. Only a missing one falls back to English, and to an
    // empty text if that is missing too.
    expect(prepare({ title, actions: [{ title }] }).text).toEqual({
      title: text,
      body: "",
      actions: [{ title: text }],
    });
  });

  const all = { xs: "1", m: "2", xl: "4" };
  it.each<[SizedImages, number, string | undefined]>([
    [all, 1, "1"],
    [all, 2, "2"],
    [all, 2.75, "4"],
    [all, 4.5, "4"],
    [{ other: "single" } as SizedImages, 3, "single"],
    [{}, 3, undefined],
  ])(
    "picks the image that fits the screen (images: %j, pixel ratio: %s): %s",
    (image, pixelRatio, picture) => {
      expect(prepare({ image }, "en", pixelRatio).images.image).toBe(picture);
    },
  );
});
