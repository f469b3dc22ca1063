import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { CheckPriceConfig } from "~/model/price-check/CheckPriceConfig";
import { CheckPriceRepository } from "~/repository/price-check/CheckPriceRepository";

/** The price check in a store. */
export class CheckPriceProductProvider {
  private readonly settings = new ApiResponse<CheckPriceConfig>({ checkLanguage: false, checkStore: false });

  constructor() {
    makeAutoObservable(this);
  }

  get config(): CheckPriceConfig | undefined {
    return this.settings.data;
  }

  /** Loads the settings; they depend on who is signed in. */
  async getCheckPriceConfig(): Promise<void> {
    await this.settings.load(CheckPriceRepository.getCheckPriceConfig);
  }
}
