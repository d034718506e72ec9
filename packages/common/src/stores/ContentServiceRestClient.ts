import type { Language, NewsItem } from "api";
import type { Either } from "../basics";
import { RestClient, type RestClientRoot } from "../connection";

/** The news of the product. */
export class ContentServiceRestClientImpl {
  private readonly _client: RestClient;

  constructor(root: RestClientRoot) {
    this._client = new RestClient(root);
  }

  /** `placings` names the places that a piece of news is meant for. A leading minus in `order_by` turns the order round. */
  getNews(query: {
    lang: Language;
    placings: readonly string[];
    order_by: string;
  }): Promise<Either<{ items: NewsItem[] }>> {
    return this._client.get("api/v1/news", query);
  }
}
