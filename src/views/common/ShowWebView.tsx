// Being written.
export function ShowWebView() {
  return null;
}
