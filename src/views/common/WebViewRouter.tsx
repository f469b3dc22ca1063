// Being written.
export function WebViewRouter() {
  return null;
}
