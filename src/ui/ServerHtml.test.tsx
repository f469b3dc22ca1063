/*
 * Renders ServerHtml in a browser and checks the sanitized result by its computed styles, elements
 * and measures, then where a link leads.
 */
import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ServerHtml } from "./ServerHtml";

test("keeps the formatting and loses what runs or reaches out of its place", async () => {
  const screen = await render(
    <ServerHtml
      html={`<html><body style="text-align: center"><style>button { display: none }</style>
        <p style="color: rgb(0, 128, 0)" onclick="fail()">Terms</p>
        <script>fail()</script><img src="data:," onerror="fail()"><iframe src="/"></iframe>
        <form action="/"><b>Kept</b></form>
        <div style="position: fixed; inset: 0">Cover</div></body></html>`}
    />,
  );
  const terms = screen.getByText("Terms");
  // The centring stands on the body tag, which sanitize turns into a div. Waiting for it also
  // makes sure that the plain words are gone, which would pass the check for forbidden elements
  // too.
  await expect.element(terms).toHaveStyle({ color: "rgb(0, 128, 0)", textAlign: "center" });
  await expect.element(screen.getByText("Kept")).toBeVisible();
  expect(screen.container.querySelector("script, iframe, form, style, [onclick], [onerror]")).toBeNull();

  // A fixed box with inset 0 normally spans the window; here it may be no taller than the
  // container.
  const cover = screen.getByText("Cover").element().getBoundingClientRect();
  expect(cover.height).toBeLessThanOrEqual(screen.container.getBoundingClientRect().height);
});

test("a link opens outside the app", async () => {
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  const screen = await render(<ServerHtml html={'Call <a href="tel:19001234">us</a>'} />);
  await screen.getByRole("link").click();
  expect(open.mock.calls.map(([address]) => address)).toEqual(["tel:19001234"]);
});
