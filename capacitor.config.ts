import app from "./package.json" with { type: "json" };

export default {
  appId: "vn.zu.my",
  appName: "My Zu!",
  webDir: "dist",
  // Behind the page, until it draws.
  backgroundColor: "#ed1c24",
  // The chain's pages tell by it that they stand in the app.
  appendUserAgent: `Zu! Mobile App VemoMobileApp/${app.version}`,
  // The phone's own client asks the back ends: those of an app let no web page do it.
  plugins: { CapacitorHttp: { enabled: true } },
};
