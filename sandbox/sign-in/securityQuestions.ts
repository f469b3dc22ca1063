/**
 * Holds the security questions in Vietnamese and English; a member's answer is stored with the id
 * alone, so an id must keep its question or stored answers no longer fit.
 */
export const securityQuestions = [
  {
    id: "1",
    questionVi: "Thú cưng đầu tiên của Quý khách tên gì?",
    questionEng: "What was your first pet called?",
  },
  {
    id: "2",
    questionVi: "Trường tiểu học của Quý khách tên gì?",
    questionEng: "What was your primary school called?",
  },
  { id: "3", questionVi: "Món ăn Quý khách thích nhất là gì?", questionEng: "What is your favourite dish?" },
  {
    id: "4",
    questionVi: "Giáo viên Quý khách nhớ nhất tên gì?",
    questionEng: "Which teacher do you remember best?",
  },
  { id: "5", questionVi: "Bố mẹ Quý khách gặp nhau ở đâu?", questionEng: "Where did your parents meet?" },
];
