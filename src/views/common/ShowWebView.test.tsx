/*
 * Renders ShowWebView and WebViewRouter in a browser and checks which of three things appears: a
 * web page in an iframe, the pages of a PDF, or a message in their place. The tests reach these
 * through the address, the connection and a replaced window.fetch. Each replaced function is put
 * back after its test, so none answers for the next one.
 */
import { afterEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { connect } from "~/testing/connect";
import { drawPDF } from "~/testing/drawPDF";
import { ShowWebView } from "./ShowWebView";
import { WebViewRouter } from "./WebViewRouter";

afterEach(() => vi.restoreAllMocks());

// Both end at the same message by different ways: "javascript:alert(1)" parses but has a refused
// protocol, while "/account" has no base and makes the URL constructor throw.
test.each(["javascript:alert(1)", "/account"])("%s opens no web page", async url => {
  const screen = await render(<ShowWebView title="Terms" url={url} />);
  await expect.element(screen.getByText("some_thing_wrong")).toBeVisible();
  expect(screen.container.querySelector("iframe")).toBeNull();
});

// The first host, port included, has 13 characters and is shown whole. The second is over the
// limit of 26, so an ellipsis and its last 25 characters are left.
test.each([
  ["https://www.zu.vn:444/a", "www.zu.vn:444"],
  ["https://www.my-zu.example.khao-sat-khach-hang-than-thiet.zu.test/", "…h-hang-than-thiet.zu.test"],
])("a stranger's page %s can't hide whose it is", async (url, title) => {
  answerWith(new Response());
  const screen = await render(<WebViewRouter url={url} />);
  await expect.element(screen.getByRole("heading", { name: title, exact: true })).toBeVisible();
});

test("what only looks like a PDF is a web page", async () => {
  answerWith(new Response());
  // The ending is compared with case, so ".PDF" goes to WebPage, whose iframe carries the title
  // that is looked for.
  const screen = await render(<ShowWebView title="Terms" url="https://zu.vn/terms.PDF" />);
  await expect.element(screen.getByTitle("Terms")).toBeVisible();
});

test("a web page can't act for the app", async () => {
  // An address of the app's own origin, without onMessage, is the case in which WebPage leaves out
  // allow-same-origin.
  const screen = await render(<ShowWebView title="Terms" url={`${location.origin}/none`} />);
  const frame = screen.getByTitle("Terms");
  await expect.element(frame).toBeVisible();
  const { sandbox } = frame.element() as HTMLIFrameElement;
  expect(sandbox.contains("allow-scripts")).toBe(true);
  expect(sandbox.contains("allow-same-origin")).toBe(false);
  expect(sandbox.contains("allow-top-navigation")).toBe(false);
});

test("a web page that was opened without a connection loads when there is one", async () => {
  // The connection goes before the first render: a page that had already loaded would stay in
  // place.
  await connect("Offline");
  const screen = await render(<ShowWebView title="Terms" url={`${location.origin}/none`} />);
  await expect.element(screen.getByText("home_banner_offline_desc")).toBeVisible();
  expect(screen.container.querySelector("iframe")).toBeNull();
  await connect("WiFi");
  await expect.element(screen.getByTitle("Terms")).toBeVisible();
});

test("a web page whose server can't be reached is tried again, and its address isn't told", async () => {
  const asked = vi.spyOn(window, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  const screen = await render(<ShowWebView title="Terms" url={`${location.origin}/none?once=1`} />);
  const retry = screen.getByRole("button", { name: "newsfeed_loadmore_error" });
  await expect.element(retry).toBeVisible();
  expect(screen.container.querySelector("iframe")).toBeNull();
  // The one request goes to the bare origin: neither "/none" nor "?once=1" is in it.
  expect(asked.mock.calls).toEqual([[location.origin, expect.anything()]]);

  // The real fetch has to be back before the press, or the second try would fail like the first.
  asked.mockRestore();
  await retry.click();
  await expect.element(screen.getByTitle("Terms")).toBeVisible();
});

test("a PDF shows its pages one by one", async () => {
  answerWith(new Response(drawPDF(["Points", "Vouchers"])));
  // ShowWebView draws a fragment, so its bar and the document become direct children of this
  // column and share its 600 pixels.
  const screen = await render(
    <div style={{ display: "flex", flexDirection: "column", height: 600 }}>
      <ShowWebView title="Terms" url="https://zu.vn/terms.pdf" />
    </div>,
  );
  await expect.element(screen.getByText("1/2")).toBeVisible();
  await expect.element(screen.getByText("Points")).toBeInTheDocument();
  await screen.getByRole("button", { name: "pdf_last" }).click();
  await expect.element(screen.getByText("2/2")).toBeVisible();
});

test.each<[string, typeof fetch]>([
  ["isn't there", async () => new Response("", { status: 404 })],
  [
    "doesn't come to an end",
    (_, request) =>
      new Promise((_, reject) => request?.signal?.addEventListener("abort", () => reject(new Error("late")))),
  ],
])("a PDF that %s can be asked for again", async (_, answer) => {
  // Taken before the spy is set: the replacement would otherwise call itself without end. With 100
  // milliseconds the answer that never comes is aborted soon, and its promise rejects.
  const { timeout } = AbortSignal;
  vi.spyOn(AbortSignal, "timeout").mockImplementation(() => timeout(100));
  vi.spyOn(window, "fetch").mockImplementation(answer);
  const screen = await render(<ShowWebView title="Terms" url="https://zu.vn/terms.pdf" />);
  const retry = screen.getByRole("button", { name: "newsfeed_loadmore_error" });
  await expect.element(retry).toBeVisible();

  answerWith(new Response(drawPDF(["Points"])));
  await retry.click();
  await expect.element(screen.getByText("1/1")).toBeInTheDocument();
});

function answerWith(response: Response): void {
  // A body can be read only once, so each request gets a clone and the response itself stays
  // unread.
  vi.spyOn(window, "fetch").mockImplementation(async () => response.clone());
}
