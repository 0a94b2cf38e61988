-- A season lasts a month.
EVENT_PASS_TEMPLET = {
    {
        EventPassID = 1,
        EventPassTitleStrID = "SI_EVENT_PASS_LONG_NIGHT_TITLE",
        EventPassMainRewardType = "RT_UNIT",
        EventPassMainReward = 1016,
        PassMaxLevel = 50,
        PassLevelUpExp = 1000,
        PassLevelUpMiscID = 101, PassLevelUpMiscCount = 60,
        PassRewardGroupID = 1,
        DailyMissionGroupID = 1, DailyMissionMaxSlot = 5, DailyMissionClearCount = 3, DailyMissionClearRewardExp = 400,
        WeeklyMissionGroupID = 2, WeeklyMissionMaxSlot = 6, WeeklyMissionClearCount = 4, WeeklyMissionClearRewardExp = 1500,
        CorePassStrID = "SI_EVENT_PASS_CORE_NAME", CorePassDescStrID = "SI_EVENT_PASS_CORE_DESC",
        CorePassPriceType = "RT_MISC", CorePassPriceID = 101, CorePassPriceCount = 1200,
        CorePassPlusStrID = "SI_EVENT_PASS_CORE_PLUS_NAME", CorePassPlusDescStrID = "SI_EVENT_PASS_CORE_PLUS_DESC",
        CorePassPlusPriceType = "RT_MISC", CorePassPlusPriceID = 101, CorePassPlusPriceCount = 1800,
        CorePassPlusExp = 10000, CorePassDiscountPercent = 0.25,
        m_ShortCutType = "SHORTCUT_OPERATION", m_ShortCut = "EC_EVENT@401",
        m_OpenTag = "",
        m_DateStrID = "INTERVAL_THIS_MONTH",
    },
}
