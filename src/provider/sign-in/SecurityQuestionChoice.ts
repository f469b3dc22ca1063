import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { isConsecutiveOrRepeating } from "~/core/utility";
import { type SecurityQuestion, wordingOf } from "~/model/sign-in/SecurityQuestion";
import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { dataOrTell } from "~/ui/dataOrTell";

/** The question by which a member will be recognised, and an answer that isn't too easy to guess. */
export class SecurityQuestionChoice {
  /** Empty when they could not be loaded. */
  questions?: SecurityQuestion[];
  question?: SecurityQuestion;
  /** As it was typed. */
  answer = "";
  /** An answer counts for the question that it was typed for. */
  acceptedAnswer = "";

  constructor() {
    makeAutoObservable(this, { questions: observableRef, question: observableRef }, { autoBind: true });
    void this.load();
  }

  async load(): Promise<void> {
    this.questions = undefined;
    const questions = dataOrTell(await RegistrationRepository.getSecurityQuestionList()) ?? [];
    runInAction(() => (this.questions = questions));
  }

  choose(id: string): void {
    this.question = this.questions?.find(question => question.id === id);
  }

  answerWith(typed: string): void {
    this.answer = typed;
    if (!this.question) return;
    const isDigits = /^\d+$/.test(typed);
    const isWeak = typed === wordingOf(this.question) || (isDigits && isConsecutiveOrRepeating(typed));
    this.acceptedAnswer = isWeak ? "" : typed;
  }
}
