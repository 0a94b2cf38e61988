-- A season lasts a month, but for its last days.
EVENT_PASS_TEMPLET = {
    {
        EventPassID = 1,
        EventPassTitleStrID = "SI_EVENT_PASS_LONG_NIGHT_TITLE",
        EventPassMainRewardType = "RT_UNIT",
        EventPassMainReward = 1016,
        PassMaxLevel = 50,
        PassLevelUpExp = 1000,
        m_OpenTag = "",
        m_DateStrID = "INTERVAL_THIS_MONTH",
    },
}
