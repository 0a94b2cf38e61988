RAID_SEASON_TEMPLET = {}

for season = 1, Seasons(28) do
    RAID_SEASON_TEMPLET[season] = {
        Raid_Season_ID = season, m_DateStrID = "INTERVAL_RAID_" .. season, Reward_Board_ID = 1, Raid_Boss_ID = 1, Assist_Activate_Point = 500,
    }
end
