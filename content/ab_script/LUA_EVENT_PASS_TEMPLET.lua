-- A pass for each season. The showpieces take turns.
local SHOWPIECES = { 1016, 1001, 1010, 1005 }

EVENT_PASS_TEMPLET = {}

for year = 2024, 2039 do
    for quarter = 1, 4 do
        EVENT_PASS_TEMPLET[#EVENT_PASS_TEMPLET + 1] = {
            EventPassID = year * 10 + quarter,
            EventPassTitleStrID = "SI_EVENT_PASS_SEASON_" .. quarter .. "_TITLE",
            EventPassMainRewardType = "RT_UNIT",
            EventPassMainReward = SHOWPIECES[quarter],
            PassMaxLevel = 50,
            PassLevelUpExp = 1000,
            m_OpenTag = "",
            m_DateStrID = ("INTERVAL_SEASON_%d_%d"):format(year, quarter),
        }
    end
end
