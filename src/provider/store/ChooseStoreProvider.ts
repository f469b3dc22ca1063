import { makeAutoObservable } from "mobx";
import { onSignOut } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { ListStore } from "./ListStore";

interface Choice {
  /** Whether the store is chosen for a return request, not to shop in. */
  chooseStoreIdReturnRequest?: boolean;
}

/** What is selected and searched for in the store picker. It outlives the screen. */
export class ChooseStoreProvider {
  selectedStoreId?: number = GlobalConfig.storeId;
  returnRequestStoreId?: number;
  search = "";

  constructor() {
    makeAutoObservable(this);
    onSignOut(() => (this.returnRequestStoreId = undefined));
  }

  chooseStore(id: number, { chooseStoreIdReturnRequest = false }: Choice = {}): void {
    if (chooseStoreIdReturnRequest) this.returnRequestStoreId = id;
    else this.selectedStoreId = id;
  }

  setText(text: string): void {
    this.search = text;
  }

  updateDistanceMatrix(latitude: number, longitude: number): void {
    read(ListStore).sort(latitude, longitude);
  }
}
