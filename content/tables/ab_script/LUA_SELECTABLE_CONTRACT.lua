-- Contracts that show ten units, to be taken or drawn anew. Each has a row of the same id in LUA_CONTRACT_TAB_TABLE.
SELECTABLE_CONTRACT = {
    { m_ContractID = 301, m_UnitPoolChangeCount = 30, m_SelectableUnitPoolId = "POOL_FIRST_SQUAD" },
}
