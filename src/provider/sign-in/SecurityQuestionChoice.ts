import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { isConsecutiveOrRepeating } from "~/core/utility";
import { FormControl } from "~/form/FormControl";
import { type SecurityQuestion, wordingOf } from "~/model/sign-in/SecurityQuestion";
import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { dataOrTell } from "~/ui/dataOrTell";

/** The question by which a member will be recognised, and an answer that isn't too easy to guess. */
export class SecurityQuestionChoice {
  /** Empty when they could not be loaded. */
  questions?: SecurityQuestion[];
  /** Holds the id of the chosen one. */
  readonly question = new FormControl("question", { isNeeded: true });
  readonly answer = new FormControl("answer", {
    isNeeded: true,
    accepts: answer => !this.isTooEasy(answer),
    wrongKey: "answer_too_easy",
  });

  constructor() {
    makeAutoObservable(
      this,
      { questions: observableRef, question: false, answer: false },
      { autoBind: true },
    );
    void this.load();
  }

  async load(): Promise<void> {
    this.questions = undefined;
    const questions = dataOrTell(await RegistrationRepository.getSecurityQuestionList()) ?? [];
    runInAction(() => (this.questions = questions));
  }

  private isTooEasy(answer: string): boolean {
    const chosen = this.questions?.find(({ id }) => id === this.question.value);
    const isQuestion = chosen && answer.toLowerCase() === wordingOf(chosen).trim().toLowerCase();
    return isQuestion || (/^\d+$/.test(answer) && isConsecutiveOrRepeating(answer));
  }
}
