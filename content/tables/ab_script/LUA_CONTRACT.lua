-- The contracts that draw at random. Each has a row of the same id in LUA_CONTRACT_TAB_TABLE.
local QUARTZ, CONTRACT_POINT, CONTRACT_DOC, CLASSIFIED_CONTRACT, ARCHIVE_KEY = 101, 401, 1001, 1034, 602

-- A try costs one ticket or so much quartz, and earns points for the shop.
local function contract(id, ticket, quartz, row)
    row.m_ContractID = id
    row.m_ZVM_UNIT_TYPE = row.m_ZVM_UNIT_TYPE or "NUT_NORMAL"
    row.m_SingleTryRequireItemID_1, row.m_SingleTryRequireItemValue_1 = ticket, 1
    row.m_SingleTryRequireItemID_2, row.m_SingleTryRequireItemValue_2 = QUARTZ, quartz
    row.m_ContractResultRewardType_1, row.m_ContractResultRewardID_1, row.m_ContractResultRewardValue_1 = "RT_MISC", CONTRACT_POINT, 10
    return row
end

-- The open pool and one unit more, who is certain after so many tries.
local function featuring(unit, group, tries)
    return {
        m_RandomGradeID = "GRADE_FEATURED",
        m_UnitPoolID = "POOL_OPEN",
        m_addUnitStrId = "ZVM_UNIT_" .. unit,
        m_addUnitRatio = 100,
        m_addUnitPickUp = true,
        m_ContractBonusCountGroupID = group,
        m_ContractBounsItemReqireCount = tries,
    }
end

CONTRACT = {
    contract(101, CONTRACT_DOC, 150, { m_RandomGradeID = "GRADE_OPEN", m_UnitPoolID = "POOL_OPEN", m_FreeTryCnt = 1 }),
    contract(102, CONTRACT_DOC, 150, featuring("SUNA", 1, 80)),
    contract(103, CLASSIFIED_CONTRACT, 200, featuring("LUCAN_UNLIT", 2, 100)),
    contract(104, CONTRACT_DOC, 150, featuring("CORDELIA", 3, 80)),
    { m_ContractID = 105, m_ZVM_UNIT_TYPE = "NUT_NORMAL", m_RandomGradeID = "GRADE_OPEN", m_UnitPoolID = "POOL_ARCHIVE", CollectionMergeID = 1,
        m_SingleTryRequireItemID_1 = ARCHIVE_KEY, m_SingleTryRequireItemValue_1 = 3 },
    contract(201, CONTRACT_DOC, 100, { m_RandomGradeID = "GRADE_OPEN", m_UnitPoolID = "POOL_OPERATORS", m_ZVM_UNIT_TYPE = "NUT_OPERATOR" }),
}
