import { preferences } from "~/platform/preferences";

const KEY = "my_phone_num";

/** The number that last got a code of the shop's login. The next login begins with it. */
export const savedPhone = {
  async read(): Promise<string> {
    const phone = await preferences.get(KEY).catch(() => undefined);
    return typeof phone === "string" ? phone : "";
  },
  save: (phone: string) => preferences.set(KEY, phone),
  forget: () => preferences.remove(KEY),
};
