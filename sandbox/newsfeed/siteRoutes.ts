/*
 * Serves the newsfeed as JSON for the app, and a front page and articles as HTML, from one fixed
 * list of news. Each route is registered once per language, with the language bound by the loop
 * and not read from the request. describeNews shapes items for the feed; the HTML pages go through
 * drawPage. Nothing is stored between requests.
 */
import { type Context, Hono } from "hono";
import { html, raw } from "hono/html";
import type { Language } from "../core/Devices";
import { day } from "../core/day";
import { readQuery } from "../core/readQuery";
import type { SignedRequest } from "../core/SandboxState";
import { siteOf } from "../site/siteOf";
import { WEB_FONT } from "../site/webFont";
import { type News, news, units } from "./news";

const NEWS = 3;
const WITH_PICTURE = 6;
const WITH_VIDEO = 7;
const SHARE = 1;
const NAVIGATION = 2;
const PAGE_SIZE = 4;

/** Has the app show the store's catalogues among the news. */
const catalogues = { id: 1, category: 1, layout: 1, title: "", bu: [1], ctas: [] };

/** The chain's web site, in Vietnamese, and in English below "/en". Anybody may read it. */
export function siteRoutes() {
  const routes = new Hono<SignedRequest>();

  for (const language of ["vi", "en"] as const) {
    const path = siteOf[language];
    routes.get(`${path}/newsfeed`, c => {
      // Takes the origin from the request, so article links point back to the host that the app
      // called.
      const site = new URL(path, c.req.url).href;
      const describe = (item: News) => describeNews(item, language, site);
      // One route with two uses: a page of the list, or the single item with the given id.
      if (c.req.query("type") === "loadmore") {
        const { page } = readQuery(c, "store", "page");
        // Pages count from 1: page 1 takes items 0 to 3, page 2 starts at item 4 and is empty
        // while there are four items.
        const shown = news.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map(describe);
        // The catalogues come on top of the page size, so a full first page has five entries.
        return c.json({ bu: units, message: page === 1 ? [catalogues, ...shown] : shown, meta: {} });
      }
      const { newsfeedId } = readQuery(c, "store", "newsfeedId");
      // The answer is a list even for one item; an unknown id gives an empty one, not an error.
      const message = news.filter(({ id }) => id === newsfeedId).map(describe);
      return c.json({ bu: units, message, meta: {} });
    });

    routes.get(path, c => c.html(drawFrontPage(path, language)));
    routes.get(`${path}/articles/:id`, c => showArticle(c, language));
  }

  // Stands where an item has no picture of its own.
  routes.get(`${siteOf.vi}/img/logo.png`, c => c.redirect("/pictures/brand/zu"));

  return routes;
}

/**
 * `units` here are the item's own ids and hide the imported list of that name.
 */
function describeNews(
  { id, title, description, picture, video, units, leadsTo }: News,
  language: Language,
  site: string,
) {
  const articleUrl = `${site}/articles/${id}`;
  // A video takes the picture's place in the feed and changes the layout; the HTML pages keep
  // showing the picture. The date is counted from today and turned round: "2024-05-03" becomes
  // "03/05/2024".
  return {
    id,
    category: NEWS,
    layout: video ? WITH_VIDEO : WITH_PICTURE,
    title: title[language],
    seoDescription: description[language],
    banner: video ?? `/pictures/newsfeed/${picture}`,
    articleUrl,
    publishedAt: day(-2).split("-").reverse().join("/"),
    bu: units,
    ctas: [
      { type: SHARE, title: { vi: "Chia sẻ", en: "Share" }[language], value: articleUrl },
      ...(leadsTo ? [{ type: NAVIGATION, ...leadsTo }] : []),
    ],
  };
}

function showArticle(c: Context, language: Language) {
  // Ids are compared as text, so "0104" doesn't find item 104.
  const article = news.find(({ id }) => `${id}` === c.req.param("id"));
  if (!article) return c.notFound();
  const content = html`<img src="/pictures/newsfeed/${article.picture}" style="width: 100%" alt="" />
    <h1 style="margin: 16px; font-size: 24px">${article.title[language]}</h1>
    <p style="margin: 16px">${article.description[language]}</p>`;
  return c.html(drawPage(language, article.title[language], content));
}

function drawFrontPage(path: string, language: Language) {
  const links = news.map(
    ({ id, picture, title }) =>
      html`<a href="${path}/articles/${id}" style="display: block; margin: 16px; color: inherit">
        <img src="/pictures/newsfeed/${picture}" style="width: 100%" alt="" />
        ${title[language]}
      </a>`,
  );
  return drawPage(language, "Zu!", links);
}

/**
 * `content` has to come from the `html` tag, alone or as an array; a plain string would be escaped
 * and show its tags as text.
 */
function drawPage(language: Language, title: string, content: unknown) {
  // The style sheet goes through `raw` because escaping would turn its quotes into entities and
  // break the CSS.
  return html`<!doctype html>
    <html lang="${language}">
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        ${raw(WEB_FONT)}
      </style>
      <body style="margin: 0; font: 16px/1.5 sans-serif">
        ${content}
      </body>
    </html>`;
}
