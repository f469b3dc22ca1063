import { encryptAes256 } from "~/core/cipher";
import type { HttpAnswer } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { type BaseResponseMessage, LoyaltyBaseResponse } from "~/core/LoyaltyBaseResponse";
import { LoyaltyRepository } from "~/core/LoyaltyRepository";
import { text } from "~/locale/AppTranslations";
import type { Refusal } from "~/model/sign-in/signInAnswers";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";

/** Stands for no store in the requests that must name one. */
const STORE_WITHOUT_CHOICE = "8";

interface Answer extends BaseResponseMessage {
  /** The whole answer as it came. */
  body: string;
}

/** What all requests share by which a member signs in, registers, or proves who it is. */
export class SignInRequests extends LoyaltyRepository {
  protected get storeIDOrDefault(): string {
    if (this.storeID === "-1") this.storeID = STORE_WITHOUT_CHOICE;
    return this.storeID;
  }

  /**
   * The message of a usable answer. None without one; then the member has been told. The secret fields of the body
   * go out encrypted.
   */
  protected ask(
    path: string,
    body: Record<string, unknown>,
    secret: string[] = [],
    header?: Record<string, string>,
  ): Promise<Answer | undefined> {
    return this.messageOf(async () => this.post(path, await encrypted(body, secret), header));
  }

  /** The same for what is only looked up. */
  protected lookUp(path: string): Promise<Answer | undefined> {
    return this.messageOf(() => this.get(path));
  }

  private async messageOf(send: () => Promise<HttpAnswer>): Promise<Answer | undefined> {
    try {
      const answer = await send();
      const message =
        answer.status === 200 ? new LoyaltyBaseResponse(JsonReader.parse(answer.body)).message : undefined;
      if (message) return { ...message, body: answer.body };
      showFailure(answer);
    } catch {
      showSomethingWrong();
    }
    return undefined;
  }

  /**
   * The envelope of an answer of any status, for a page that shows itself what is wrong. It never fails: one without
   * a message stands for an answer that said that the service is off.
   */
  protected async envelope(
    path: string,
    body: Record<string, unknown>,
    secret: string[] = [],
  ): Promise<LoyaltyBaseResponse> {
    try {
      const answer = await this.post(path, await encrypted(body, secret));
      if (answer.isServiceOff) return new LoyaltyBaseResponse(new JsonReader({}));
      const envelope = new LoyaltyBaseResponse(JsonReader.parse(answer.body));
      if (envelope.message) return envelope;
    } catch {
      // The page says the same as for an answer that says nothing.
    }
    return new LoyaltyBaseResponse(new JsonReader({ message: text("some_thing_wrong") }));
  }

  /** Reads a part of an answer; one that is missing, or doesn't hold what it must, counts as a failure. */
  protected read<T>(json: JsonReader | undefined, reader: (json: JsonReader) => T): T | undefined {
    try {
      return reader(json as JsonReader);
    } catch {
      showSomethingWrong();
      return undefined;
    }
  }
}

/** The body with its secret fields encrypted, its keys in the same order. */
async function encrypted(body: Record<string, unknown>, secret: string[]) {
  const fields = Object.entries(body).map(async ([key, value]) => [
    key,
    secret.includes(key) ? await encryptAes256(`${value}`) : value,
  ]);
  return Object.fromEntries(await Promise.all(fields));
}

/** The failure of a request without a usable answer. When the service is off, its own note is up already. */
function showFailure(answer: HttpAnswer): void {
  if (answer.isServiceOff) return;
  const message = answer.status === 500 ? serverMessage(answer.body) : undefined;
  if (message) AppSnackBar.showFlushbar(text(message));
  else showSomethingWrong();
}

function serverMessage(body: string): string | undefined {
  try {
    return JsonReader.parse(body).text("message", undefined);
  } catch {
    return undefined;
  }
}

/** Shows why the back end refused. */
export function showRefusal({ error }: BaseResponseMessage, title = text("Error")): void {
  if (error.message) errorDialog(error.title ?? title, error.message);
  else showSomethingWrong();
}

/** A failing server names a text of ours in the place of words. */
export function refusalOf({ data, error }: BaseResponseMessage): Refusal {
  return {
    isLocked: data?.value("isLocked") === true,
    errorTitle: error.title ?? "",
    errorMsg: text(error.message || "some_thing_wrong"),
  };
}
