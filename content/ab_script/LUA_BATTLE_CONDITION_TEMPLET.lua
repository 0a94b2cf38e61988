-- What lies over a whole battle: the weather of a dungeon, and what an operator has taught the squad.

local function condition(id, name, row)
    row.m_BCondID = id
    row.m_BCondStrID = "BC_" .. name
    row.m_BCondName = "SI_BC_" .. name .. "_NAME"
    row.m_BCondDescription = "SI_BC_" .. name .. "_DESC"
    row.m_UseContentsType = "UCT_BATTLE_CONDITION"
    row.m_AffectUnitRole = row.m_AffectUnitRole or "NURT_INVALID"
    for _, key in ipairs { "m_bAffectSHIP", "m_bAffectCOUNTER", "m_bAffectSOLDIER", "m_bAffectMECHANIC", "m_bAffectCORRUPT", "m_bHitLand", "m_bHitAir" } do
        if row[key] == nil then row[key] = key ~= "m_bAffectSHIP" end
    end
    return row
end

m_dicZVMBcondTemplet = {
    condition(1, "FOG", { m_listAllyBuffStrID = { "BUFF_BC_FOG" }, m_listEnemyBuffStrID = { "BUFF_BC_FOG" } }),
    condition(2, "SHARP_EYES", { m_listAllyBuffStrID = { "BUFF_BC_SHARP_EYES" } }),
    condition(3, "STEADY_FEET", { m_listAllyBuffStrID = { "BUFF_BC_STEADY_FEET" } }),
    condition(4, "GOOD_BOOTS", { m_listAllyBuffStrID = { "BUFF_BC_GOOD_BOOTS" } }),
    condition(5, "HOT_COFFEE", { m_listAllyBuffStrID = { "BUFF_BC_HOT_COFFEE" } }),
}
