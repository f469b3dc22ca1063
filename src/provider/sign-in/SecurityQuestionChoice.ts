import { ApiResponse } from "~/core/ApiResponse";
import { isConsecutiveOrRepeating } from "~/core/utility";
import { FormControl } from "~/form/FormControl";
import { wordingOf } from "~/model/sign-in/SecurityQuestion";
import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { dataOrTell } from "~/ui/dataOrTell";

/** The question by which a member will be recognised, and an answer that isn't too easy to guess. */
export class SecurityQuestionChoice {
  readonly questions = new ApiResponse(async () =>
    dataOrTell(await RegistrationRepository.getSecurityQuestionList()),
  );
  /** Holds the id of the chosen one. */
  readonly question = new FormControl("question", { isNeeded: true });
  readonly answer = new FormControl("answer", {
    isNeeded: true,
    accepts: answer => !this.isTooEasy(answer),
    wrongKey: "answer_too_easy",
  });

  private isTooEasy(answer: string): boolean {
    const chosen = this.questions.data?.find(({ id }) => id === this.question.value);
    const isQuestion = chosen && answer.toLowerCase() === wordingOf(chosen).trim().toLowerCase();
    return isQuestion || (/^\d+$/.test(answer) && isConsecutiveOrRepeating(answer));
  }
}
