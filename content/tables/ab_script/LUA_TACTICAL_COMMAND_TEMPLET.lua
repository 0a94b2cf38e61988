-- What operators order over the loudspeaker, each command named after its operator. The first use costs what stands here, each further one more.

local function command(id, name, icon, row)
    row.m_TCID = id
    row.m_TCStrID = "TC_OPR_" .. name
    row.m_TCName = "SI_OPR_SKILL_OPR_" .. name .. "_NAME"
    row.m_TCIconName = "OPR_SKILL_" .. icon
    row.m_TCEffectName = "AB_FX_ORDER_" .. name
    row.m_TCEffectSound = "FX_SKILL"
    row.m_ZVM_TACTICAL_COMMAND_TYPE = row.m_ZVM_TACTICAL_COMMAND_TYPE or "NTCT_ACTIVE"
    return row
end

m_dicTacticalCommandTempletByID = {
    command(1, "HALE", "RAISE", { m_fCoolTime = 25, m_StartCost = 1, m_CostAdd = 1,
        m_lstBuffStrID_MyTeam = { "BUFF_STAND_READY" }, m_lstTCDescMyTeam = { "SI_TC_OPR_HALE_DESC" } }),
    command(2, "JUNE", "HEAL", { m_fCoolTime = 30, m_StartCost = 2, m_CostAdd = 1,
        m_lstBuffStrID_MyTeam = { "BUFF_TEA_BREAK" }, m_lstTCDescMyTeam = { "SI_TC_OPR_JUNE_DESC" } }),
    command(3, "SABLE", "STUN", { m_fCoolTime = 30, m_StartCost = 2, m_CostAdd = 1,
        m_lstBuffStrID_Enemy = { "BUFF_POWER_CUT" }, m_bTargetBossEnemy = true, m_lstTCDescEnemy = { "SI_TC_OPR_SABLE_DESC" } }),
    -- Fires by itself when the squad comes in this order, and pays part of it back.
    command(4, "VIGIL", "EYE", { m_ZVM_TACTICAL_COMMAND_TYPE = "NTCT_COMBO", m_fCoolTime = 20, m_fComboResetCoolTime = 25, m_fCostPump = 1, m_fCostPumpPerLevel = 0.1,
        m_ComboValue1 = "NURT_DEFENDER", m_ComboValue2 = "NURT_RANGER", m_ComboValue3 = "NURT_STRIKER",
        m_lstBuffStrID_MyTeam = { "BUFF_EYES_OPEN" }, m_lstTCDescMyTeam = { "SI_TC_OPR_VIGIL_DESC" } }),
}
