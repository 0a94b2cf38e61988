GUILD_RAID_TEMPLET = {}

for stage, dungeon in ipairs { 1105, 1108, 1110 } do
    GUILD_RAID_TEMPLET[stage] = {
        m_SeasonRaidGroup = 1,
        m_RaidStageIndex = stage,
        m_StageID = dungeon,
        m_RaidRewardPoint = 1000 * stage,
        m_RaidRewardID = 23,
        m_RaidRewardValue = 50 * stage,
        m_RaidBossSDName = "",
        m_RaidBossFaceCardName = "",
    }
end
