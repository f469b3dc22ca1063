import { mainApi } from "~/core/mainApi";
import { type CheckPriceConfig, readCheckPriceConfig } from "~/model/price-check/CheckPriceConfig";

export const CheckPriceRepository = {
  getCheckPriceConfig(): Promise<CheckPriceConfig | undefined> {
    return mainApi.post("/product/get-status-checkprice", undefined, answer =>
      readCheckPriceConfig(answer.object("message")),
    );
  },
};
