-- Every unit, ship, operator, trophy and monster. A unit's texts, pictures, skills and battle file are named after it:
--   ZVM_UNIT_MAREN has the texts SI_UNIT_MAREN_NAME, _TITLE and _DESC, the skeletons AB_UNIT_MAREN (battle),
--   AB_UNIT_ILLUST_MAREN and AB_UNIT_SD_MAREN, the pictures FACE_CARD_MAREN, INVEN_ICON_MAREN and MINI_MAP_FACE_MAREN,
--   the skills SKILL_MAREN_ATTACK, _PASSIVE, _SPECIAL, _HYPER and _LEADER, and the battle file LUA_UNIT_MAREN.

-- Whom a role attacks unless the row says otherwise.
local TARGETS = {
    NURT_STRIKER = "NFTT_NEAR_ENEMY_LAND",
    NURT_RANGER = "NFTT_NEAR_ENEMY",
    NURT_DEFENDER = "NFTT_NEAR_ENEMY_LAND",
    NURT_SNIPER = "NFTT_FAR_ENEMY",
    NURT_SUPPORTER = "NFTT_NEAR_ENEMY",
    NURT_SIEGE = "NFTT_NEAR_ENEMY_LAND",
    NURT_TOWER = "NFTT_NEAR_ENEMY_AIR_FIRST",
    NURT_INVALID = "NFTT_NO",
}

-- Stars without limit breaks come to three less. Dismissing a unit returns information, extracting it training data.
local GRADES = {
    NUG_N = { stars = 3, information = 1 },
    NUG_R = { stars = 4, information = 5 },
    NUG_SR = { stars = 5, information = 30, training = 2 },
    NUG_SSR = { stars = 6, information = 100, training = 8 },
}

local INFORMATION = 3
local TRAINING_DATA = 1018

-- Fills in what follows from a row's name, role and grade; what the row says itself stays.
local function complete(row, defaults)
    for key, value in pairs(defaults) do
        if row[key] == nil then row[key] = value end
    end
    return row
end

local function named(row)
    local name = row.name
    row.name = nil
    return name, complete(row, {
        m_UnitStrID = "ZVM_UNIT_" .. name,
        m_Title = "SI_UNIT_" .. name .. "_TITLE",
        m_Name = "SI_UNIT_" .. name .. "_NAME",
        m_UnitDesc = "SI_UNIT_" .. name .. "_DESC",
        m_UnitTempletFileName = "LUA_UNIT_" .. name,
        m_SpriteBundleName = "AB_UNIT_" .. name,
        m_SpriteName = "AB_UNIT_" .. name,
        m_FaceCardName = "FACE_CARD_" .. name,
        m_SpineIllustName = "AB_UNIT_ILLUST_" .. name,
        m_SpineSDName = "AB_UNIT_SD_" .. name,
        m_MiniMapFaceName = "MINI_MAP_FACE_" .. name,
        m_InvenIconName = "INVEN_ICON_" .. name,
        m_ZVM_UNIT_TYPE = "NUT_NORMAL",
        m_ZVM_FIND_TARGET_TYPE = TARGETS[row.m_ZVM_UNIT_ROLE_TYPE],
        m_ZVM_FIND_TARGET_TYPE_Desc = TARGETS[row.m_ZVM_UNIT_ROLE_TYPE],
    })
end

local function character(row)
    local name, unit = named(row)
    local grade = GRADES[unit.m_ZVM_UNIT_GRADE]
    complete(unit, {
        m_StarGradeMax = grade.stars,
        m_SkillStrID1 = "SKILL_" .. name .. "_ATTACK",
        m_SkillStrID2 = "SKILL_" .. name .. "_PASSIVE",
        m_SkillStrID3 = "SKILL_" .. name .. "_SPECIAL",
        m_OnRemoveItemID_1 = INFORMATION,
        m_OnRemoveItemCount_1 = grade.information,
        m_OnRemoveItemID_Contract = INFORMATION,
        m_OnRemoveItemCount_Contract = grade.information,
        m_bExistVoiceBundle = true,
        m_ActGroup = { "SIT", "SLEEP", "WORK" },
    })
    if grade.training then
        complete(unit, {
            m_SkillStrID4 = "SKILL_" .. name .. "_HYPER",
            m_OnExtractItemID_1 = TRAINING_DATA,
            m_OnExtractItemCount_1 = grade.training,
            m_OnExtractItemID_Contract = TRAINING_DATA,
            m_OnExtractItemCount_Contract = grade.training,
        })
    end
    if (unit.m_RearmGrade or 0) > 0 then unit.m_SkillStrID5 = "SKILL_" .. name .. "_LEADER" end
    return unit
end

local function trophy(row)
    local _, unit = named(row)
    return complete(unit, {
        m_ZVM_UNIT_STYLE_TYPE = "NUST_TRAINER",
        m_ZVM_UNIT_ROLE_TYPE = "NURT_INVALID",
        m_ZVM_FIND_TARGET_TYPE = "NFTT_NO",
        m_bContractable = false,
        m_bDorm = true,
        m_bExistVoiceBundle = true,
        m_CommonVoiceBundle = "PAPER",
        m_OnRemoveItemID_1 = INFORMATION,
        m_OnRemoveItemCount_1 = GRADES[unit.m_ZVM_UNIT_GRADE].information,
    })
end

local function monster(row)
    local _, unit = named(row)
    return complete(unit, { m_bMonster = true, m_bContractable = false })
end

local function operator(row)
    row.m_ZVM_UNIT_TYPE = "NUT_OPERATOR"
    local name, unit = named(row)
    return complete(unit, {
        m_ZVM_UNIT_STYLE_TYPE = "NUST_OPERATOR",
        m_ZVM_UNIT_ROLE_TYPE = "NURT_INVALID",
        m_ZVM_FIND_TARGET_TYPE = "NFTT_NO",
        m_SkillStrID1 = "OPR_SKILL_" .. name,
        m_OprPassiveGroupID = 1,
        m_bExistVoiceBundle = true,
        m_OnRemoveItemID_1 = INFORMATION,
        m_OnRemoveItemCount_1 = GRADES[unit.m_ZVM_UNIT_GRADE].information,
    })
end

-- What all units, all ships and all great foes share in battle: their own files hold only what differs.
local function base(id, name)
    return {
        m_UnitID = id,
        m_UnitStrID = "ZVM_UNIT_BASE_" .. name,
        m_UnitTempletFileName = "LUA_UNIT_BASE_" .. name,
        m_ZVM_UNIT_TYPE = "NUT_SYSTEM",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_ETC",
        m_ZVM_UNIT_ROLE_TYPE = "NURT_INVALID",
        m_ZVM_UNIT_GRADE = "NUG_N",
        m_ZVM_FIND_TARGET_TYPE = "NFTT_NO",
        m_bContractable = false,
    }
end

m_dicZVMUnitTempletBaseByStrID = {
    base(1, "NORMAL"),
    base(2, "SHIP"),
    base(3, "GREAT"),
    base(4, "HUNTED"),

    character { m_UnitID = 1001, name = "MAREN", m_BaseUnitID = 1001, m_TeamUp = "NIGHT_SHIFT",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1002, name = "MAREN_LAST_TRAIN", m_BaseUnitID = 1001, m_RearmGrade = 1, m_TeamUp = "NIGHT_SHIFT", m_bContractable = false,
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1003, name = "TOBIN", m_TeamUp = "DOCKSIDE",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1004, name = "ILSE", m_TeamUp = "NIGHT_SHIFT",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SUPPORTER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1005, name = "DARIO", m_TeamUp = "GRAND_HOTEL",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_DEFENDER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1006, name = "SUNA", m_TeamUp = "ROOFTOPS",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SNIPER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    character { m_UnitID = 1007, name = "PIKE", m_TeamUp = "DOCKSIDE",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_N" },
    character { m_UnitID = 1008, name = "WREN", m_TeamUp = "ROOFTOPS",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_N" },
    character { m_UnitID = 1009, name = "GRETA", m_TeamUp = "GRAND_HOTEL",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SUPPORTER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1010, name = "BRASS_FOUR", m_TeamUp = "WORKSHOP",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_MECHANIC", m_ZVM_UNIT_ROLE_TYPE = "NURT_DEFENDER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1011, name = "KITE", m_TeamUp = "WORKSHOP", m_bAirUnit = true, m_bTagPatrol = true,
        m_ZVM_UNIT_STYLE_TYPE = "NUST_MECHANIC", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1012, name = "OLD_DOROTHY", m_TeamUp = "WORKSHOP",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_MECHANIC", m_ZVM_UNIT_ROLE_TYPE = "NURT_SIEGE", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1013, name = "LUCAN", m_TeamUp = "GRAND_HOTEL", m_bTagRevenge = true,
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    character { m_UnitID = 1014, name = "LUCAN_UNLIT", m_TeamUp = "GRAND_HOTEL", m_bAwaken = true, m_bRespawnFreePos = true,
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_STYLE_TYPE_SUB = "NUST_REPLACER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    character { m_UnitID = 1015, name = "NOOR", m_TeamUp = "NIGHT_SHIFT", m_StopDefaultCoolTime = true,
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_DEFENDER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    character { m_UnitID = 1016, name = "VESPER", m_TeamUp = "ROOFTOPS",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SNIPER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1017, name = "HOB", m_TeamUp = "WORKSHOP",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_MECHANIC", m_ZVM_UNIT_ROLE_TYPE = "NURT_TOWER", m_ZVM_UNIT_GRADE = "NUG_N" },
    character { m_UnitID = 1018, name = "MIRA", m_TeamUp = "GRAND_HOTEL",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SUPPORTER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    character { m_UnitID = 1019, name = "CASS", m_TeamUp = "DOCKSIDE",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SIEGE", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1020, name = "OTTO", m_TeamUp = "WORKSHOP",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_MECHANIC", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1021, name = "YUL", m_TeamUp = "ROOFTOPS",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1022, name = "BRAM", m_TeamUp = "DOCKSIDE",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_DEFENDER", m_ZVM_UNIT_GRADE = "NUG_N" },
    character { m_UnitID = 1023, name = "ODA", m_TeamUp = "ROOFTOPS",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SNIPER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1024, name = "SIGNE", m_TeamUp = "NIGHT_SHIFT",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_TOWER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1025, name = "INES", m_TeamUp = "DOCKSIDE",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    character { m_UnitID = 1026, name = "PHAROS", m_TeamUp = "DOCKSIDE",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_MECHANIC", m_ZVM_UNIT_ROLE_TYPE = "NURT_SIEGE", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    character { m_UnitID = 1027, name = "ABEL", m_TeamUp = "NIGHT_SHIFT", m_bRespawnFreePos = true,
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_TOWER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1028, name = "NEEDLE", m_TeamUp = "WORKSHOP",
        m_ZVM_FIND_TARGET_TYPE = "NFTT_NEAR_ENEMY_AIR_FIRST", m_ZVM_FIND_TARGET_TYPE_Desc = "NFTT_NEAR_ENEMY_AIR_FIRST",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_MECHANIC", m_ZVM_UNIT_ROLE_TYPE = "NURT_SNIPER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1029, name = "COLM", m_TeamUp = "NIGHT_SHIFT",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SUPPORTER", m_ZVM_UNIT_GRADE = "NUG_N" },
    character { m_UnitID = 1030, name = "EMMER", m_TeamUp = "NIGHT_SHIFT",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1031, name = "CHIME", m_TeamUp = "WORKSHOP",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_MECHANIC", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_N" },
    character { m_UnitID = 1032, name = "AMBROSE", m_TeamUp = "ROOFTOPS",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1033, name = "JEM", m_TeamUp = "ROOFTOPS",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SIEGE", m_ZVM_UNIT_GRADE = "NUG_N" },
    character { m_UnitID = 1034, name = "CORDELIA", m_TeamUp = "ROOFTOPS",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    character { m_UnitID = 1035, name = "DAGNY", m_TeamUp = "DOCKSIDE",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_DEFENDER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1036, name = "LAZLO", m_TeamUp = "GRAND_HOTEL",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SUPPORTER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1037, name = "WICK", m_TeamUp = "NIGHT_SHIFT", m_ZVM_UNIT_STYLE_TYPE_SUB = "NUST_CORRUPTED",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_DEFENDER", m_ZVM_UNIT_GRADE = "NUG_R" },
    character { m_UnitID = 1038, name = "ROZA", m_TeamUp = "NIGHT_SHIFT",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_TOWER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    character { m_UnitID = 1039, name = "NELL", m_TeamUp = "DOCKSIDE",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1040, name = "SILAS", m_TeamUp = "GRAND_HOTEL",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_COUNTER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SUPPORTER", m_ZVM_UNIT_GRADE = "NUG_SR" },
    character { m_UnitID = 1041, name = "CINDERS", m_TeamUp = "ROOFTOPS",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_SOLDIER", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_R" },

    -- Calls out the results of runs in which no squad of the player's is known. He never fights, so he has no battle figure.
    monster { m_UnitID = 999, name = "NEWSBOY", m_UnitTempletFileName = "LUA_UNIT_BASE_NORMAL", m_SpriteBundleName = "", m_SpriteName = "", m_SpineSDName = "", m_ZVM_UNIT_TYPE = "NUT_SYSTEM",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_ETC", m_ZVM_UNIT_ROLE_TYPE = "NURT_INVALID", m_ZVM_UNIT_GRADE = "NUG_N" },

    trophy { m_UnitID = 1101, name = "MEMO", m_ZVM_UNIT_GRADE = "NUG_N" },
    trophy { m_UnitID = 1102, name = "CASE_FILE", m_ZVM_UNIT_GRADE = "NUG_R" },
    trophy { m_UnitID = 1103, name = "FIELD_REPORT", m_ZVM_UNIT_GRADE = "NUG_SR" },
    trophy { m_UnitID = 1104, name = "SEALED_ARCHIVE", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    trophy { m_UnitID = 1105, name = "RECEIPT", m_ZVM_UNIT_GRADE = "NUG_N" },
    trophy { m_UnitID = 1106, name = "TELEGRAM", m_ZVM_UNIT_GRADE = "NUG_R" },
    trophy { m_UnitID = 1107, name = "FLOOR_PLAN", m_ZVM_UNIT_GRADE = "NUG_SR" },
    trophy { m_UnitID = 1108, name = "FIRST_PAGE", m_ZVM_UNIT_GRADE = "NUG_SSR", m_bAwaken = true },

    monster { m_UnitID = 5001, name = "HUSK", m_ZVM_UNIT_STYLE_TYPE = "NUST_CORRUPTED", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_N" },
    monster { m_UnitID = 5002, name = "SPITTER", m_ZVM_UNIT_STYLE_TYPE = "NUST_CORRUPTED", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_N" },
    monster { m_UnitID = 5003, name = "GUTTER_WALL", m_ZVM_UNIT_STYLE_TYPE = "NUST_CORRUPTED", m_ZVM_UNIT_ROLE_TYPE = "NURT_DEFENDER", m_ZVM_UNIT_GRADE = "NUG_R" },
    monster { m_UnitID = 5004, name = "CROW", m_bAirUnit = true, m_ZVM_UNIT_STYLE_TYPE = "NUST_CORRUPTED", m_ZVM_UNIT_ROLE_TYPE = "NURT_RANGER", m_ZVM_UNIT_GRADE = "NUG_N" },
    monster { m_UnitID = 5005, name = "COLLECTOR", m_ZVM_UNIT_STYLE_TYPE = "NUST_REPLACER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SNIPER", m_ZVM_UNIT_GRADE = "NUG_R" },
    monster { m_UnitID = 5006, name = "HYMNAL", m_ZVM_UNIT_STYLE_TYPE = "NUST_REPLACER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SUPPORTER", m_ZVM_UNIT_GRADE = "NUG_R" },
    monster { m_UnitID = 5007, name = "TOLL_KEEPER", m_ZVM_UNIT_STYLE_TYPE = "NUST_REPLACER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SIEGE", m_ZVM_UNIT_GRADE = "NUG_SR" },
    monster { m_UnitID = 5008, name = "NIGHT_MAYOR", m_ZVM_UNIT_STYLE_TYPE = "NUST_REPLACER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    monster { m_UnitID = 5009, name = "KEG_RUNNER", m_ZVM_UNIT_STYLE_TYPE = "NUST_CORRUPTED", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_N" },
    monster { m_UnitID = 5010, name = "STOWAWAY", m_ZVM_FIND_TARGET_TYPE = "NFTT_FAR_ENEMY_LAND_BOSS_LAST",
        m_ZVM_FIND_TARGET_TYPE_Desc = "NFTT_FAR_ENEMY_LAND_BOSS_LAST",
        m_ZVM_UNIT_STYLE_TYPE = "NUST_REPLACER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_R" },
    monster { m_UnitID = 5011, name = "MOTH", m_bAirUnit = true, m_ZVM_UNIT_STYLE_TYPE = "NUST_CORRUPTED", m_ZVM_UNIT_ROLE_TYPE = "NURT_SUPPORTER", m_ZVM_UNIT_GRADE = "NUG_N" },
    monster { m_UnitID = 5012, name = "PALLBEARER", m_ZVM_UNIT_STYLE_TYPE = "NUST_CORRUPTED", m_ZVM_UNIT_ROLE_TYPE = "NURT_SIEGE", m_ZVM_UNIT_GRADE = "NUG_R" },
    -- Bosses of raids, seasons, dives and guilds. None of them fights in the story.
    monster { m_UnitID = 5013, name = "DROWNED_DIVER", m_ZVM_UNIT_STYLE_TYPE = "NUST_CORRUPTED", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    monster { m_UnitID = 5014, name = "NIGHT_CRANE", m_ZVM_UNIT_STYLE_TYPE = "NUST_REPLACER", m_ZVM_UNIT_ROLE_TYPE = "NURT_SIEGE", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    monster { m_UnitID = 5015, name = "FIGUREHEAD", m_ZVM_UNIT_STYLE_TYPE = "NUST_REPLACER", m_ZVM_UNIT_ROLE_TYPE = "NURT_STRIKER", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    monster { m_UnitID = 5016, name = "LAMP_WHALE", m_ZVM_UNIT_STYLE_TYPE = "NUST_CORRUPTED", m_ZVM_UNIT_ROLE_TYPE = "NURT_SIEGE", m_ZVM_UNIT_GRADE = "NUG_SSR" },
    monster { m_UnitID = 5017, name = "CHANDELIER", m_ZVM_UNIT_STYLE_TYPE = "NUST_REPLACER", m_ZVM_UNIT_ROLE_TYPE = "NURT_TOWER", m_ZVM_UNIT_GRADE = "NUG_SSR" },

    operator { m_UnitID = 30001, name = "OPR_HALE", m_ZVM_UNIT_GRADE = "NUG_N" },
    operator { m_UnitID = 30002, name = "OPR_JUNE", m_ZVM_UNIT_GRADE = "NUG_R" },
    operator { m_UnitID = 30003, name = "OPR_SABLE", m_ZVM_UNIT_GRADE = "NUG_SR" },
    operator { m_UnitID = 30004, name = "OPR_VIGIL", m_ZVM_UNIT_GRADE = "NUG_SSR" },
}

-- A ship is rebuilt five times. Its forms are rows of their own, 1000 apart, with as many stars as their number.
local SHIPS = {
    { kind = 1, name = "SHIP_LANTERN", style = "NUST_SHIP_ASSAULT", grade = "NUG_R" },
    { kind = 5, name = "SHIP_SWIFT", style = "NUST_SHIP_CRUISER", grade = "NUG_SR" },
    { kind = 10, name = "SHIP_VEIL", style = "NUST_SHIP_SPECIAL", grade = "NUG_SSR" },
    { kind = 22, name = "SHIP_ANVIL", style = "NUST_SHIP_HEAVY", grade = "NUG_SR" },
}

for _, ship in ipairs(SHIPS) do
    for form = 1, 6 do
        local _, row = named {
            m_UnitID = 20000 + form * 1000 + ship.kind,
            name = ship.name,
            m_UnitStrID = "ZVM_UNIT_" .. ship.name .. "_" .. form,
            m_ShipGroupID = ship.kind,
            m_StarGradeMax = form,
            m_ZVM_UNIT_TYPE = "NUT_SHIP",
            m_ZVM_UNIT_STYLE_TYPE = ship.style,
            m_ZVM_UNIT_ROLE_TYPE = "NURT_INVALID",
            m_ZVM_UNIT_GRADE = ship.grade,
            m_ZVM_FIND_TARGET_TYPE = "NFTT_NEAR_ENEMY",
            m_ZVM_FIND_TARGET_TYPE_Desc = "NFTT_NEAR_ENEMY",
            m_SkillStrID1 = "SHIP_SKILL_" .. ship.name .. "_1",
            m_SkillStrID2 = form >= 3 and "SHIP_SKILL_" .. ship.name .. "_2" or nil,
            m_SkillStrID3 = form >= 5 and "SHIP_SKILL_" .. ship.name .. "_3" or nil,
            m_OnRemoveItemID_1 = INFORMATION,
            m_OnRemoveItemCount_1 = form * 10,
        }
        table.insert(m_dicZVMUnitTempletBaseByStrID, row)
    end
end

-- Raiders have the same ships. On a map of tiles they sail as squads do: those with numbers from 50001 to 59999.
for _, ship in ipairs(SHIPS) do
    local _, row = named {
        m_UnitID = 50000 + ship.kind,
        name = ship.name,
        m_UnitStrID = "ZVM_UNIT_RAIDER_" .. ship.name:sub(6),
        m_bMonster = true,
        m_bContractable = false,
        m_StarGradeMax = 2,
        m_ZVM_UNIT_TYPE = "NUT_SHIP",
        m_ZVM_UNIT_STYLE_TYPE = ship.style,
        m_ZVM_UNIT_ROLE_TYPE = "NURT_INVALID",
        m_ZVM_UNIT_GRADE = ship.grade,
        m_ZVM_FIND_TARGET_TYPE = "NFTT_NEAR_ENEMY",
        m_ZVM_FIND_TARGET_TYPE_Desc = "NFTT_NEAR_ENEMY",
        m_SkillStrID1 = "SHIP_SKILL_" .. ship.name .. "_1",
    }
    table.insert(m_dicZVMUnitTempletBaseByStrID, row)
end

-- Other forms of some, for battles of their own. They have a row and a battle file; all else is that of the first.
local FORMS = {
    -- Three of ours also stand against the company, in the dark. They fight as they always do, but make a great foe's entrance, which they
    -- must not when a player sends them into a boss's battle.
    DARK = { OLD_DOROTHY = 5018, LUCAN_UNLIT = 5019, PHAROS = 5020 },
    -- Bosses whose heavy blow no ship's skill breaks off.
    GREATER = { DROWNED_DIVER = 5021, NIGHT_CRANE = 5022, FIGUREHEAD = 5023, LAMP_WHALE = 5024, CHANDELIER = 5025 },
}
for i = 1, #m_dicZVMUnitTempletBaseByStrID do
    local unit = m_dicZVMUnitTempletBaseByStrID[i]
    for form, ids in pairs(FORMS) do
        local id = ids[unit.m_UnitStrID:sub(10)]
        if id then
            local name = form .. "_" .. unit.m_UnitStrID:sub(10)
            table.insert(m_dicZVMUnitTempletBaseByStrID, complete({
                m_UnitID = id,
                m_UnitStrID = "ZVM_UNIT_" .. name,
                m_UnitTempletFileName = "LUA_UNIT_" .. name,
                m_bMonster = true,
                m_bContractable = false,
                m_bExistVoiceBundle = false,
            }, unit))
        end
    end
end
