export default {
  appId: "vn.zu.my",
  appName: "My Zu!",
  webDir: "dist",
  // Behind the page, until it draws.
  backgroundColor: "#ed1c24",
  // The phone's own client asks the back ends: those of an app let no web page do it.
  plugins: { CapacitorHttp: { enabled: true } },
};
