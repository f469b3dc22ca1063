/** Makes the app believe that the shopper has looked at another app and returned. */
export function leaveAndComeBack(): void {
  for (const value of [true, false]) {
    Object.defineProperty(document, "hidden", { value, configurable: true });
    document.dispatchEvent(new Event("visibilitychange"));
  }
  Reflect.deleteProperty(document, "hidden");
}
