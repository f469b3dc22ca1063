/*
 * Keeps tests on Wi-Fi: listeners are dropped, as nothing ever changes.
 */
import type { Connection } from "../network";

export const connection = async (): Promise<Connection> => "wifi";
export const onConnectionChange = () => () => {};
