-- Odds of the grades in recruiting, in hundredths of a percent. What is left are units of the lowest grade.
RANDOM_GRADE = {
    { m_RandomGradeID = 1, m_RandomGradeStrID = "CONTRACT_NORMAL", m_SalaryLevel = 1, Ratio_SSR = 100, Ratio_SR = 900, Ratio_R = 4000 },
    { m_RandomGradeID = 2, m_RandomGradeStrID = "CONTRACT_CLASSIFIED", m_SalaryLevel = 1, Ratio_SSR = 350, Ratio_SR = 1850, Ratio_R = 7800 },
    { m_RandomGradeID = 3, m_RandomGradeStrID = "CONTRACT_SPECIAL", m_SalaryLevel = 1, Ratio_SSR = 10000 },
}
