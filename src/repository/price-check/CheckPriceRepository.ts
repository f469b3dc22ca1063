import { JSON_TYPE, mainApi } from "~/core/mainApi";
import { CheckPriceConfig } from "~/model/price-check/CheckPriceConfig";

export const CheckPriceRepository = {
  getCheckPriceConfig(): Promise<CheckPriceConfig | undefined> {
    return mainApi.post(
      "/product/get-status-checkprice",
      undefined,
      answer => new CheckPriceConfig(answer.object("message")),
      { headers: JSON_TYPE },
    );
  },
};
