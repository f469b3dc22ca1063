import { events } from "./events";
import { GlobalConfig } from "./GlobalConfig";
import { type HttpAnswer, http, withoutQuery } from "./http";
import { JsonReader } from "./JsonReader";
import { LoyaltyBaseResponse } from "./LoyaltyBaseResponse";
import { loyaltyHeader, loyaltyUrl } from "./loyaltyRequest";
import { retry } from "./retry";
import { settings } from "./settings";
import { appendTimestamp } from "./tracing";

/** The status of the answer that stands in for one without a status of its own. */
const NO_STATUS = 999;

/**
 * Looks at an answer of the loyalty back end, or of the shop's cart, before the caller does. Tells the shopper when the
 * service is off, and has the member signed out when the token is no longer accepted. The caller gets the answer as it
 * came; where the service is off, an empty one that is no success.
 */
export async function checkAnswer(answer: HttpAnswer): Promise<HttpAnswer> {
  void sendLog(answer);
  const envelope = readEnvelope(answer);
  if (!envelope) return answer;
  const codes = [envelope.message?.statusCode, envelope.message?.error.code];

  if (answer.status === 299 || codes.includes(299) || codes.includes(502)) {
    void events.serviceOff.announce();
    const status = envelope.message?.statusCode ?? NO_STATUS;
    const failure = status === 200 ? NO_STATUS : status;
    return { ...answer, status: failure, body: "", headers: {}, isTold: true };
  }
  if ([answer.status, envelope.code, ...codes].includes(401) && isOfMember(answer)) {
    await events.unauthorised.announce();
    return { ...answer, isTold: true };
  }
  return answer;
}

/** Whether the answer concerns the signed-in member: a late one may be about the token from before the sign-in. */
function isOfMember({ request: { url, body } }: HttpAnswer): boolean {
  return GlobalConfig.isLogin && `${url} ${body}`.includes(`${GlobalConfig.userStatus?.token}`);
}

function readEnvelope(answer: HttpAnswer): LoyaltyBaseResponse | undefined {
  try {
    return new LoyaltyBaseResponse(JsonReader.parse(answer.body));
  } catch {
    return undefined;
  }
}

/** Hands the back end its tracing chain back, while the remote configuration asks for it. */
export async function sendLog(answer: HttpAnswer): Promise<void> {
  const chain = answer.headers.tracing || answer.request.headers.tracing;
  if (!GlobalConfig.appInfo?.tracing || !chain) return;

  const envelope = readEnvelope(answer);
  const message = envelope?.message;
  const { code = null, message: text = null, title = null } = message?.error ?? {};
  const record = {
    requestId: answer.request.headers.requestId ?? "",
    actionName: withoutQuery(answer.request.url).replace(settings.loyaltyEndpoint, ""),
    error: {
      title: envelope?.status ?? null,
      code: message?.statusCode || answer.status,
      details: text ? { code, message: text, title } : message?.message ? { message: message.message } : {},
    },
    tracing: appendTimestamp(chain),
  };
  try {
    const url = loyaltyUrl("user-profile/log-tracing");
    const headers = await loyaltyHeader();
    await retry(() => http.post(url, { body: JSON.stringify(record), headers }));
  } catch {
    // Nobody waits for the log.
  }
}
