import { isObject, type JsonReader } from "./JsonReader";

/** Why the loyalty back end refused. */
export interface BaseResponseMessageError {
  code?: number;
  message?: string;
  title?: string;
}

export interface BaseResponseMessage {
  data?: JsonReader;
  succeeded?: boolean;
  error: BaseResponseMessageError;
  statusCode?: number;
  message?: string;
  /** The whole of it, for what only one operation reads. */
  json?: JsonReader;
}

/** What the loyalty back end wraps every answer in. */
export class LoyaltyBaseResponse {
  readonly status?: string;
  readonly message?: BaseResponseMessage;
  /** Where the shop's back end says what is wrong with the request. */
  readonly code: number;

  constructor(json: JsonReader) {
    json.int("APIVer", undefined);
    this.status = json.text("status", undefined);
    this.code = Number(json.value("code"));
    const message = json.value("message");
    // One operation tells here whether it is done.
    const succeeded = json.bool("succeeded", undefined);
    if (typeof message === "string") this.message = { succeeded, error: { message } };
    else if (message === undefined && succeeded !== undefined) this.message = { succeeded, error: {} };
    else if (isObject(message)) {
      const read = readMessage(json.object("message"));
      this.message = { ...read, succeeded: read.succeeded ?? succeeded };
    }
  }
}

function readMessage(json: JsonReader): BaseResponseMessage {
  const error = json.object("error", undefined);
  return {
    // Whoever needs it misses it: an answer that says that something is done stays one without it.
    data: isObject(json.value("data")) ? json.object("data") : undefined,
    succeeded: json.bool("succeeded", undefined),
    error: {
      code: error?.int("code", undefined),
      message: error?.text("message", undefined),
      title: error?.text("title", undefined),
    },
    statusCode: json.int("statusCode", 0),
    message: json.text("message", undefined),
    json,
  };
}
