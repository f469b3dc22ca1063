import { makeAutoObservable } from "mobx";

/** The points that the member spends on the order. Each is worth a dong. */
export class PointPayment {
  points = 0;

  constructor() {
    makeAutoObservable(this);
  }

  setPointPayment(points: number): void {
    this.points = points;
  }
}
