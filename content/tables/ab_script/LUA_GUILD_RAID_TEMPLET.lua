-- The bosses of a session, one after the other. Each pays everybody who has fought, at the session's end.
GUILD_RAID_TEMPLET = {}

local CREDIT, WELFARE_POINT, QUARTZ, INFORMATION = 1, 23, 101, 3

for stage, row in ipairs {
    { "DROWNED_DIVER", WELFARE_POINT, 100 }, { "NIGHT_CRANE", CREDIT, 150000 }, { "FIGUREHEAD", QUARTZ, 100 }, { "LAMP_WHALE", INFORMATION, 300 },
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
