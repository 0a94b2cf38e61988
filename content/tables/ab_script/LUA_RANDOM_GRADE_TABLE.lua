-- The odds of the grades in one try of a contract. A row adds up to 10000; Rate_Pick_ is the share of the featured units.
RANDOM_GRADE = {
    { m_RandomGradeID = 1, m_RandomGradeStrID = "GRADE_OPEN", Rate_SSR = 400, Rate_SR = 1600, Rate_R = 4000, Rate_N = 4000 },
    { m_RandomGradeID = 2, m_RandomGradeStrID = "GRADE_FEATURED", Rate_Pick_SSR = 150, Rate_SSR = 250, Rate_SR = 1600, Rate_R = 4000, Rate_N = 4000 },
    { m_RandomGradeID = 3, m_RandomGradeStrID = "GRADE_SR_OR_BETTER", Rate_SSR = 1500, Rate_SR = 8500 },
    { m_RandomGradeID = 4, m_RandomGradeStrID = "GRADE_SSR", Rate_SSR = 10000 },
}
