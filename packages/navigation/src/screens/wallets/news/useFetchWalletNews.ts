import type { Language, NewsItem } from "api";
import type { ContentServiceRestClientImpl } from "common";
import { urlLinks } from "core";
import { useEffect, useState } from "react";

export interface WalletNewsItem {
  id: string;
  date: string;
  title: string;
  isVisible: boolean;
  /** Plain text, without markup. */
  description: string;
  /** The item's page on the app's website. */
  url: string;
}

// Also matches an incomplete tag at the end, because the text may have been cut off there.
const MARKUP_TAG = /<\/?[^>]+(>|$)/g;

/** Returns the news items that have been published so far, newest first. */
export function useFetchWalletNews(
  languageCode: Language,
  client: Pick<ContentServiceRestClientImpl, "getNews">,
): readonly WalletNewsItem[] {
  const [news, setNews] = useState<readonly WalletNewsItem[]>([]);
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const answer = await client.getNews({
        lang: languageCode,
        placings: ["tvw"],
        order_by: "-published_at",
      });
      if (isCurrent) {
        setNews(answer.success ? answer.right.items.filter(isPublished).map(toWalletNewsItem) : []);
      }
    };
    void load();
    return () => {
      isCurrent = false;
    };
  }, [languageCode, client]);
  return news;
}

function isPublished({ published_at }: NewsItem): boolean {
  return Date.parse(published_at) < Date.now();
}

function toWalletNewsItem(item: NewsItem): WalletNewsItem {
  return {
    // Some servers send numbers.
    id: String(item.id),
    date: item.published_at,
    title: item.title,
    isVisible: item.is_visible,
    description: item.description.replace(MARKUP_TAG, ""),
    url: urlLinks.news + item.name,
  };
}
