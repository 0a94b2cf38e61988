-- What lies over a whole battle: the weather of a dungeon, and what an operator has taught the squad.

-- Of none of the kinds that a condition can name. Whatever meets the enemy names them one by one.
local STRANGERS = {
    "ZVM_UNIT_COLLECTOR", "ZVM_UNIT_HYMNAL", "ZVM_UNIT_TOLL_KEEPER", "ZVM_UNIT_NIGHT_MAYOR", "ZVM_UNIT_STOWAWAY",
    "ZVM_UNIT_NIGHT_CRANE", "ZVM_UNIT_FIGUREHEAD", "ZVM_UNIT_CHANDELIER",
    "ZVM_UNIT_GREATER_NIGHT_CRANE", "ZVM_UNIT_GREATER_FIGUREHEAD", "ZVM_UNIT_GREATER_CHANDELIER",
}

-- Reaches everybody on the sides that have a buff, unless the row names a team or some kinds.
local function condition(id, name, row)
    row.m_BCondID = id
    row.m_BCondStrID = "BC_" .. name
    row.m_BCondName = "SI_BC_" .. name .. "_NAME"
    row.m_BCondDescription = "SI_BC_" .. name .. "_DESC"
    row.m_BCondIngameIcon = row.m_BCondInfoIcon
    row.m_BCondWarfareIcon = id < 5 and "WEATHER_" .. name or nil
    row.m_UseContentsType = "UCT_BATTLE_CONDITION"
    row.m_AffectUnitRole = row.m_AffectUnitRole or "NURT_INVALID"
    row.m_hashAffectUnitID = row.m_listEnemyBuffStrID and STRANGERS or nil
    -- An enemy may be a ship. No ship is of a team, but a row has to be open to somebody.
    local isOfTeam = row.m_hashAffectTeamUpID ~= nil
    if row.m_bAffectSHIP == nil then row.m_bAffectSHIP = isOfTeam or row.m_listAllyBuffStrID == nil end
    for _, kind in ipairs { "m_bAffectCOUNTER", "m_bAffectSOLDIER", "m_bAffectMECHANIC", "m_bAffectCORRUPT" } do
        if row[kind] == nil then row[kind] = not isOfTeam end
    end
    row.m_bHitLand, row.m_bHitAir = true, true
    return row
end

-- What operators have taught the squad has the texts of their sub skills.
local function lesson(id, name)
    local row = condition(id, name, { m_listAllyBuffStrID = { "BUFF_BC_" .. name } })
    row.m_BCondName = "SI_OPR_SKILL_" .. name .. "_NAME"
    row.m_BCondDescription = "SI_OPR_SKILL_" .. name .. "_DESC"
    return row
end

m_dicZVMBcondTemplet = {
    condition(1, "FOG", { m_BCondInfoIcon = "FOG", m_BCondMapStrID = "FOG",
        m_listAllyBuffStrID = { "BUFF_BC_FOG" }, m_listEnemyBuffStrID = { "BUFF_BC_FOG" } }),
    condition(2, "RAIN", { m_BCondInfoIcon = "RAIN", m_BCondMapStrID = "RAIN",
        m_listAllyBuffStrID = { "BUFF_BC_RAIN" }, m_listEnemyBuffStrID = { "BUFF_BC_RAIN" } }),
    condition(3, "HOME_GROUND", { m_BCondInfoIcon = "HOME_GROUND", m_hashAffectTeamUpID = { "DOCKSIDE" }, m_listAllyBuffStrID = { "BUFF_BC_EMBOLDENED" } }),
    condition(4, "BLACKOUT", { m_BCondInfoIcon = "BLACKOUT", m_BCondMapStrID = "BLACKOUT", m_listEnemyBuffStrID = { "BUFF_BC_EMBOLDENED" } }),

    -- Whom a boss's place suits.
    condition(5, "HIGH_GROUND", { m_BCondInfoIcon = "HIGH_GROUND", m_hashAffectTeamUpID = { "ROOFTOPS" }, m_listAllyBuffStrID = { "BUFF_BC_EMBOLDENED" } }),
    condition(6, "OWN_TOOLS", { m_BCondInfoIcon = "OWN_TOOLS", m_hashAffectTeamUpID = { "WORKSHOP" }, m_listAllyBuffStrID = { "BUFF_BC_EMBOLDENED" } }),
    condition(7, "HOUSE_RULES", { m_BCondInfoIcon = "HOUSE_RULES", m_hashAffectTeamUpID = { "GRAND_HOTEL" }, m_listAllyBuffStrID = { "BUFF_BC_EMBOLDENED" } }),

    lesson(11, "STEADY_AIM"),
    lesson(12, "WARM_COATS"),
    lesson(13, "SHORT_BREAKS"),
    lesson(14, "GOOD_SHOES"),
    lesson(15, "LOUD_RADIO"),
    lesson(16, "SECOND_WIND"),

    -- In a trim.
    condition(61, "TRIM_DEPTH", { m_listEnemyBuffStrID = { "BUFF_BC_TRIM_DEPTH" } }),
    condition(62, "OUTMATCHED_1", { m_listAllyBuffStrID = { "BUFF_BC_OUTMATCHED_1" } }),
    condition(63, "OUTMATCHED_2", { m_listAllyBuffStrID = { "BUFF_BC_OUTMATCHED_2" } }),
    condition(64, "OUTMATCHED_3", { m_listAllyBuffStrID = { "BUFF_BC_OUTMATCHED_3" } }),
}

-- The artifacts of the guild co-op: see LUA_GUILD_DUNGEON_ARTIFACT_TEMPLET.
for group, name in ipairs {
    "BORROWED_FLAME", "TALL_UMBRELLA", "ROOF_GARDEN", "TAILWIND", "NIGHT_BELL", "FAR_GLASS", "LUCKY_HAND", "CRANE_MAGNET",
} do
    for order = 1, 5 do
        local buffs = { "BUFF_BC_" .. name .. "_" .. order }
        local isForAll = name ~= "CRANE_MAGNET"
        local row = condition(695 + 5 * group + order, name .. "_" .. order, {
            m_listAllyBuffStrID = buffs, m_bAffectCOUNTER = isForAll, m_bAffectSOLDIER = isForAll, m_bAffectCORRUPT = isForAll,
        })
        row.m_UseContentsType = "UCT_GUILD_DUNGEON_ARTIFACT"
        row.m_BCondName, row.m_BCondDescription = "SI_ARTIFACT_" .. name .. "_" .. order .. "_NAME", "SI_ARTIFACT_" .. name .. "_DESC"
        table.insert(m_dicZVMBcondTemplet, row)
    end
end

-- So do some of a dive's; the others help one kind of people, or the ship. They have the texts of the artifacts.
for index, artifact in ipairs {
    { "STEADY_AIM" }, { "WARM_COATS" }, { "GOOD_SHOES" }, { "SHORT_BREAKS" }, { "LOUD_RADIO" }, { "SECOND_WIND" },
    { "MOON_PEARL", "COUNTER" }, { "LANTERN_FISH", "COUNTER" }, { "HARPOON", "SOLDIER" }, { "DIVING_HELMET", "SOLDIER" },
    { "PROPELLER", "MECHANIC" }, { "OIL_CAN", "MECHANIC" }, { "MESSAGE_BOTTLE", "ENEMY" }, { "LIFE_RING", "SHIP" },
} do
    local name, whom = artifact[1], artifact[2]
    local row = { [whom == "ENEMY" and "m_listEnemyBuffStrID" or "m_listAllyBuffStrID"] = { "BUFF_BC_" .. (whom and "" or "DIVE_") .. name } }
    if whom and whom ~= "ENEMY" then
        for _, kind in ipairs { "SHIP", "COUNTER", "SOLDIER", "MECHANIC", "CORRUPT" } do row["m_bAffect" .. kind] = kind == whom end
    end
    condition(400 + index, "DIVE_" .. name, row)
    row.m_BCondName, row.m_BCondDescription = "SI_DIVE_ARTIFACT_" .. name, "SI_DIVE_ARTIFACT_" .. name .. "_EFFECT"
    row.m_UseContentsType = "UCT_DIVE_ARTIFACT"
    table.insert(m_dicZVMBcondTemplet, row)
end

-- Weather that hampers only the squad: whoever waits there is used to it. Some of it is seen in the battle.
for index, weather in ipairs { { "HIGH_TIDE" }, { "GALE" }, { "THUNDERSTORM", "RAIN" }, { "HEAT_WAVE" }, { "SNOW", "SNOW" } } do
    local name, look = weather[1], weather[2]
    table.insert(m_dicZVMBcondTemplet, condition(19 + index, name, {
        m_BCondInfoIcon = name, m_BCondMapStrID = look, m_listAllyBuffStrID = { "BUFF_BC_" .. name },
    }))
end

-- What players choose for themselves against a boss: see LUA_FIERCE_PENALTY.
for index, name in ipairs {
    "BLUNT_BLADES", "CRACKED_PLATES", "SHORT_BREATH", "SHORT_RATIONS", "NO_MEDICS", "JAMMED_RADIO", "BAD_TEMPER", "FRESH_EDGES", "SPARE_PLATES", "HOT_SOUP",
} do
    for step = 1, 3 do
        local buffs = { "BUFF_BC_" .. name .. "_" .. step }
        local row = condition(100 + 10 * index + step, name .. "_" .. step, {
            m_BCondInfoIcon = name, [name == "BAD_TEMPER" and "m_listEnemyBuffStrID" or "m_listAllyBuffStrID"] = buffs,
        })
        row.m_BCondName, row.m_BCondDescription = "SI_BC_" .. name .. "_NAME", "SI_BC_" .. name .. "_DESC"
        row.m_UseContentsType = "UCT_FIERCE_PENALTY"
        row.m_BCondIngameIcon = "ab_ui_zvm_ui_common_bc@" .. name
        table.insert(m_dicZVMBcondTemplet, row)
    end
end
