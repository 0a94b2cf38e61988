-- A season lasts a month, and the seasons take turns. Whoever comes most days and does most of a week's work sees the last level.
EVENT_PASS_TEMPLET = {}

local function season(id, name, guest)
    EVENT_PASS_TEMPLET[id] = {
        EventPassID = id,
        EventPassTitleStrID = "SI_EVENT_PASS_" .. name .. "_TITLE",
        EventPassMainRewardType = "RT_UNIT",
        EventPassMainReward = guest,
        PassMaxLevel = 50,
        PassLevelUpExp = 1000,
        PassLevelUpMiscID = 101, PassLevelUpMiscCount = 60,
        PassRewardGroupID = id,
        DailyMissionGroupID = 1, DailyMissionMaxSlot = 5, DailyMissionClearCount = 3, DailyMissionClearRewardExp = 600,
        WeeklyMissionGroupID = 2, WeeklyMissionMaxSlot = 6, WeeklyMissionClearCount = 4, WeeklyMissionClearRewardExp = 2000,
        CorePassStrID = "SI_EVENT_PASS_CORE_NAME", CorePassDescStrID = "SI_EVENT_PASS_CORE_DESC",
        CorePassPriceType = "RT_MISC", CorePassPriceID = 101, CorePassPriceCount = 1200,
        CorePassPlusStrID = "SI_EVENT_PASS_CORE_PLUS_NAME", CorePassPlusDescStrID = "SI_EVENT_PASS_CORE_PLUS_DESC",
        CorePassPlusPriceType = "RT_MISC", CorePassPlusPriceID = 101, CorePassPlusPriceCount = 1800,
        CorePassPlusExp = 10000, CorePassDiscountPercent = 0.25,
        m_ShortCutType = "SHORTCUT_OPERATION", m_ShortCut = "EC_EVENT@401",
        m_OpenTag = "",
        m_DateStrID = "INTERVAL_PASS_" .. id,
    }
end

season(1, "LONG_NIGHT", 1016) -- Vesper
season(2, "HARBOUR_LIGHTS", 1035) -- Dagny
season(3, "SMALL_HOURS", 1040) -- Silas
