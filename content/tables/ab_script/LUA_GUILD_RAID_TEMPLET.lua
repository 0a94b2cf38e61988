-- The bosses of a session, one after the other. Each pays everybody who has fought, at the session's end.
GUILD_RAID_TEMPLET = {}

for stage, boss in ipairs { "DROWNED_DIVER", "NIGHT_CRANE", "FIGUREHEAD", "LAMP_WHALE", "CHANDELIER" } do
    GUILD_RAID_TEMPLET[stage] = {
        m_SeasonRaidGroup = 1,
        m_RaidStageIndex = stage,
        m_StageID = 3410 + stage,
        -- For all of its health.
        m_RaidRewardPoint = 10000 + 5000 * stage,
        m_RaidRewardID = 23,
        m_RaidRewardValue = 50 + 50 * stage,
        m_RaidBossSDName = "AB_UNIT_SD_" .. boss,
        m_RaidBossFaceCardName = "FACE_CARD_" .. boss,
    }
end
