GUILD_RAID_TEMPLET = {}

for stage, dungeon in ipairs { 3201, 3202, 3203 } do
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
