import type { Language, NewsItem } from "api";
import type { Either } from "../basics";
import { RestClient, type RestClientRoot } from "../connection";

export class ContentServiceRestClientImpl {
  private readonly _client: RestClient;

  constructor(root: RestClientRoot) {
    this._client = new RestClient(root);
  }

  /**
   * Returns the news for the given `placings`, such as "tvw" for this app. A leading minus in `order_by` reverses the
   * order.
   */
  getNews(query: {
    lang: Language;
    placings: readonly string[];
    order_by: string;
  }): Promise<Either<{ items: NewsItem[] }>> {
    return this._client.get("api/v1/news", query);
  }
}
