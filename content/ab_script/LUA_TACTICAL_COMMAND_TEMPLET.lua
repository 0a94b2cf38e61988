-- What operators order over the loudspeaker. The first use costs what stands here, each further one more.

local function command(id, name, row)
    row.m_TCID = id
    row.m_TCStrID = "TC_" .. name
    row.m_TCName = "SI_TC_" .. name .. "_NAME"
    row.m_TCIconName = "TC_ICON_" .. name
    row.m_TCEffectSound = "FX_SKILL"
    row.m_ZVM_TACTICAL_COMMAND_TYPE = row.m_ZVM_TACTICAL_COMMAND_TYPE or "NTCT_ACTIVE"
    return row
end

m_dicTacticalCommandTempletByID = {
    command(1, "ADVANCE", { m_fCoolTime = 25, m_StartCost = 1, m_CostAdd = 1,
        m_lstBuffStrID_MyTeam = { "BUFF_ORDER_ADVANCE" }, m_lstTCDescMyTeam = { "SI_TC_ADVANCE_DESC" } }),
    command(2, "HOLD", { m_fCoolTime = 25, m_StartCost = 1, m_CostAdd = 1,
        m_lstBuffStrID_MyTeam = { "BUFF_ORDER_HOLD" }, m_lstTCDescMyTeam = { "SI_TC_HOLD_DESC" } }),
    -- Fires by itself when the squad comes in this order.
    command(3, "FOCUS", { m_ZVM_TACTICAL_COMMAND_TYPE = "NTCT_COMBO", m_fCoolTime = 20, m_fComboResetCoolTime = 25, m_fCostPump = 1, m_fCostPumpPerLevel = 0.1,
        m_ComboValue1 = "NURT_DEFENDER", m_ComboValue2 = "NURT_RANGER", m_ComboValue3 = "NURT_STRIKER",
        m_lstBuffStrID_MyTeam = { "BUFF_ORDER_FOCUS" }, m_lstTCDescMyTeam = { "SI_TC_FOCUS_DESC" } }),
    command(4, "CURFEW", { m_fCoolTime = 30, m_StartCost = 2, m_CostAdd = 1,
        m_lstBuffStrID_Enemy = { "BUFF_ORDER_CURFEW" }, m_lstTCDescEnemy = { "SI_TC_CURFEW_DESC" } }),
}
