export const securityQuestions = [
  {
    id: "1",
    questionVi: "Thú cưng đầu tiên của bạn tên gì?",
    questionEng: "What was your first pet called?",
  },
  {
    id: "2",
    questionVi: "Trường tiểu học của bạn tên gì?",
    questionEng: "What was your primary school called?",
  },
  { id: "3", questionVi: "Món ăn bạn thích nhất là gì?", questionEng: "What is your favourite dish?" },
  {
    id: "4",
    questionVi: "Giáo viên bạn nhớ nhất tên gì?",
    questionEng: "Which teacher do you remember best?",
  },
  { id: "5", questionVi: "Bố mẹ bạn gặp nhau ở đâu?", questionEng: "Where did your parents meet?" },
];
