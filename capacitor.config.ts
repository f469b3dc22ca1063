export default {
  appId: "vn.zu.my",
  appName: "My Zu!",
  webDir: "dist",
  // The phone's own client asks the back ends: those of an app let no web page do it.
  plugins: { CapacitorHttp: { enabled: true } },
};
