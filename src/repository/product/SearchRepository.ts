/*
 * Posts the trimmed search text with the app's credentials to the search service and gives back
 * the suggested names.
 */
import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";

/** The service that completes what a shopper types into the search. */
export const SearchRepository = {
  async suggest(search: string): Promise<string[]> {
    try {
      const body = new URLSearchParams({ ...dataSend(), search: search.trim() });
      const answer = await http.post(`${settings.searchEndpoint}/api/search`, { body });
      return JsonReader.parse(answer.body).list("data", entry => entry.text("name"), []);
    } catch {
      // A failed request or an unreadable answer ends as no suggestions, so typing goes on without
      // an error.
      return [];
    }
  },
};

/**
 * URLSearchParams takes texts, so the three values are turned into strings here.
 */
function dataSend(): Record<string, string> {
  const { apiclientid, token, sign } = GlobalConfig.currentSecureMap;
  return { apiclientid: `${apiclientid}`, token: `${token}`, sign: `${sign}` };
}
