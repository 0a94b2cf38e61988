PVP_CONST = {
    DemotionScore = 50,
    LeagueResetScore = 500,
    ScoreMinIntervalUnit = 100,
    RankLosePenaltyScore = 20,
    DefaultRankListMaxCount = 100,
    LeagueRankListMaxCount = 100,
    RankSimpleCount = 10,
    UnitBanExceptionScore = 1000,

    -- Tickets for battles against absent players come back by themselves. Seconds.
    AsyncTicketChargeInterval = 7200,
    AsyncTicketMaxCount = 10,
    AsyncTicketChargeCount = 1,

    MaxHistoryCount = 30,

    -- Points are charged every six hours, and battles turn them into the arena's currency.
    ChargePointRefreshIntervalTicks = 6 * 3600 * 10000000,
    ChargePointMaxCountForPractice = 100,
    ChargePointMax = 900,
    ChargePointCount = 225,
    AsyncPvpWinPoint = 75,
    AsyncPvpLosePoint = 50,
    RankPvpWinPoint = 150,
    RankPvpLosePoint = 125,
    LeaguePvpWinPoint = 150,
    LeaguePvpLosePoint = 90,

    RankPvpOpenPoint = 200,
    LeaguePvpOpenPoint = 400,
    RankAbandonDayCount = 6,
    RankScoreDecay = 50,
    RankScoreDecayBaseScore = 2000,
    AsyncTargetCountStandardTime = 30,

    RankUnlockInfo = {
        m_UnlockReqType = "SURT_PVP_ASYNC_SCORE_RECORD", m_UnlockReqValue = 200,
        m_strPopupTitle = "SI_PVP_RANK_UNLOCK_TITLE", m_strPopupDesc = "SI_PVP_RANK_UNLOCK_DESC",
        m_strPopupImageName = "ab_ui_zvm_ui_cutscen_bg_night_market@AB_UI_ZVM_UI_CUTSCEN_BG_NIGHT_MARKET",
    },
    LeagueUnlockInfo = {
        m_UnlockReqType = "SURT_PVP_RANK_SCORE_RECORD", m_UnlockReqValue = 400,
        m_strPopupTitle = "SI_PVP_LEAGUE_UNLOCK_TITLE", m_strPopupDesc = "SI_PVP_LEAGUE_UNLOCK_DESC",
        m_strPopupImageName = "ab_ui_zvm_ui_cutscen_bg_waltz_hall@AB_UI_ZVM_UI_CUTSCEN_BG_WALTZ_HALL",
    },

    -- A draft uses up that many people: four are banned, and each side picks nine.
    DraftBan = { MinUnitCount = 22, MinShipCount = 2 },
    LeaguePvp = {
        OpenDaysOfWeek = { "WEEK_MON", "WEEK_TUE", "WEEK_WED", "WEEK_THU", "WEEK_FRI", "WEEK_SAT", "WEEK_SUN" },
        OpenTimeStart = "00:00",
        OpenTimeEnd = "23:59:59",
        ShipHpMultiply = 1.5,
        ShipAttackPowerMultiply = 1,
        TotalGameTimeSec = 240,
        -- The side whose ship is nearly lost fights harder, and towards the end everybody does.
        RageBuff_ShipHpRate = 0.3,
        RageBuff_Id = "BUFF_LEAGUE_RAGE",
        UiRageBuff_Id = "BUFF_LEAGUE_RAGE_SHIP",
        DeadlineBuff_Id = "BUFF_LEAGUE_DEADLINE",
        UiDeadlineBuff_Id = "BUFF_LEAGUE_DEADLINE_SHIP",
        DeadlineBuff_Condition = {
            { RemainTimeSec = 60, BuffLevel = 1 },
            { RemainTimeSec = 30, BuffLevel = 2 },
            { RemainTimeSec = 10, BuffLevel = 3 },
        },
    },
}
