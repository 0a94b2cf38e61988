-- Five artifacts for each of the arenas' dungeons, which add up. The battle condition of each has the same id.
GUILD_DUNGEON_ARTIFACT_TEMPLET = {}

for group, name in ipairs {
    "BORROWED_FLAME", "TALL_UMBRELLA", "ROOF_GARDEN", "TAILWIND", "NIGHT_BELL", "FAR_GLASS", "LUCKY_HAND", "CRANE_MAGNET",
} do
    for order = 1, 5 do
        local id = 695 + 5 * group + order
        table.insert(GUILD_DUNGEON_ARTIFACT_TEMPLET, {
            m_StageRewardArtifactGroup = group,
            m_ArtifactID = id,
            m_ArtifactOrder = order,
            m_BgProbImage = order < 3 and "LOW" or order < 5 and "MIDDLE" or "HIGH",
            m_ArtifactCategory = name == "CRANE_MAGNET" and "NDAC_MECHANIC" or "NDAC_ALL",
            m_ArtifactMiscIconName = "ARTIFACT_" .. name .. "_" .. order,
            m_ArtifactName = "SI_ARTIFACT_" .. name .. "_" .. order .. "_NAME",
            m_ArtifactMiscDesc_1 = "SI_ARTIFACT_" .. name .. "_DESC",
            m_ArtifactMiscDesc_2 = "SI_ARTIFACT_" .. name .. "_DESC",
            m_RefBattleConditionID = id,
            m_ReturnPriceID = 23,
            m_ReturnPriceValue = 10 * order,
        })
    end
end
