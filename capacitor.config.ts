export default {
  appId: "vn.zu.my",
  appName: "My Zu!",
  webDir: "dist",
};
