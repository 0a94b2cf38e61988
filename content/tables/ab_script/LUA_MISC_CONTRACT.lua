-- What an item of the kind IMT_CONTRACT draws; the item names its row by m_typeValue. Odds and pool go by number here.
MISC_CONTRACT = {
    { m_ContractID = 1, m_UnitCount = 1, m_RandomGradeID = 3, m_UnitPoolID = 3 },
    { m_ContractID = 2, m_UnitCount = 1, m_RandomGradeID = 4, m_UnitPoolID = 5 },
}
