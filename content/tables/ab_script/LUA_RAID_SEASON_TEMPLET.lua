RAID_SEASON_TEMPLET = {
    { Raid_Season_ID = 1, m_DateStrID = "INTERVAL_THIS_MONTH", Reward_Board_ID = 1, Raid_Boss_ID = 1, Assist_Activate_Point = 500 },
}
