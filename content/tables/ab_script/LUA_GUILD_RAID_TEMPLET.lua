-- The bosses of a session, one after the other. Each pays everybody who has fought, at the session's end.
GUILD_RAID_TEMPLET = {}

local CREDIT, GUILD_POINT, QUARTZ = 1, 21, 101

for stage, row in ipairs {
    { "DROWNED_DIVER", GUILD_POINT, 150 }, { "NIGHT_CRANE", CREDIT, 150000 }, { "FIGUREHEAD", QUARTZ, 100 }, { "LAMP_WHALE", GUILD_POINT, 250 },
    { "CHANDELIER", QUARTZ, 200 },
} do
    local boss, item, count = table.unpack(row)
    GUILD_RAID_TEMPLET[stage] = {
        m_SeasonRaidGroup = 1,
        m_RaidStageIndex = stage,
        m_StageID = 3610 + stage,
        -- For all of its health.
        m_RaidRewardPoint = 10000 + 5000 * stage,
        m_RaidRewardID = item,
        m_RaidRewardValue = count,
        m_RaidBossSDName = "AB_UNIT_SD_" .. boss,
        m_RaidBossFaceCardName = "FACE_CARD_" .. boss,
        GuideShortCut = "BOSS_" .. boss,
    }
end
