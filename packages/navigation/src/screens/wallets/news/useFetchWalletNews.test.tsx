/*
 * Runs the news hook in a tiny component against a test server, first with a successful answer and
 * then with a failed one.
 */
import type { NewsItem } from "api";
import { urlLinks } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { renderWithRoot } from "ui/testing";
import { expect, it } from "vitest";
import { useFetchWalletNews, type WalletNewsItem } from "./useFetchWalletNews";

/**
 * The description has a complete tag pair and a tag that is cut off. Both go, but the space
 * between them stays: "Now faster ".
 */
const ENTRY: NewsItem = {
  id: "1",
  published_at: "2025-01-10T08:00:00.000Z",
  title: "Title",
  description: "Now <b>faster</b> <a href",
  name: "faster",
  is_visible: true,
};

it("returns the news as plain text, without entries that aren't published yet", async () => {
  const { root, server, tick } = await createTestRoot();
  // The second entry is left out only while the test's clock stands between the two publication
  // dates.
  server.config({ news: [ENTRY, { ...ENTRY, id: "2", published_at: "2025-02-01T08:00:00.000Z" }] });
  let news: readonly WalletNewsItem[] = [];
  function Reader({ language }: { language: "en" | "de" }) {
    news = useFetchWalletNews(language, root.contentServiceRestClient);
    return null;
  }
  const { rerender } = renderWithRoot(root, <Reader language="en" />);
  await act(() => tick(100));
  expect(news).toEqual([
    {
      id: "1",
      date: ENTRY.published_at,
      title: "Title",
      isVisible: true,
      description: "Now faster ",
      url: `${urlLinks.news}faster`,
    },
  ]);
  // The new language starts a second load. Its failure has to empty the list, not leave the
  // English news there.
  server.failNext("api/v1/news");
  rerender(<Reader language="de" />);
  await act(() => tick(100));
  expect(news).toEqual([]);
});
