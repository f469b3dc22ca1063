/*
 * Checks which answers to a security question are accepted, with a mocked list of questions.
 */
import { expect, test, vi } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { SecurityQuestionChoice } from "./SecurityQuestionChoice";

const question = {
  id: "4",
  questionVi: "Trường tiểu học của Quý khách tên gì?",
  questionEng: "Which school?",
};

// Neither outer spaces nor letter case hide a copy of the question. The English wording passes
// because the language is Vietnamese.
test.each([
  ["   ", false],
  [" trường tiểu học của QUÝ khách tên gì? ", false],
  ["1111", false],
  [" 4321 ", false],
  ["1968", true],
  ["Which school?", true],
  [" Kim Đồng ", true],
])("the answer %j is taken: %s", async (typed, isTaken) => {
  GlobalConfig.languageCode = "vi";
  vi.spyOn(RegistrationRepository, "getSecurityQuestionList").mockResolvedValue({ data: [question] });
  const choice = new SecurityQuestionChoice();
  await choice.questions.get();
  // In either order.
  choice.answer.type(typed);
  // Chosen after the answer was typed, so the verdict must follow the question too.
  choice.question.setValue(question.id);
  expect(choice.answer.isRight).toBe(isTaken);
  expect(choice.answer.value).toBe(typed.trim());
});
