GUILD_DUNGEON_ARTIFACT_TEMPLET = {}

-- Its battle condition has the same id, and what it does is told by the texts of the operators' lesson of that name.
local function artifact(id, arena, order, name)
    table.insert(GUILD_DUNGEON_ARTIFACT_TEMPLET, {
        m_StageRewardArtifactGroup = arena,
        m_ArtifactID = id,
        m_ArtifactOrder = order,
        m_BgProbImage = order == 1 and "LOW" or "MIDDLE",
        m_ArtifactCategory = "NDAC_ALL",
        -- TODO(ZVC_SCEN_GUILD_COOP): these pictures are not drawn yet
        m_ArtifactMiscIconName = "ARTIFACT_" .. name,
        m_ArtifactName = "SI_OPR_SKILL_" .. name .. "_NAME",
        m_ArtifactMiscDesc_1 = "SI_OPR_SKILL_" .. name .. "_DESC",
        m_ArtifactMiscDesc_2 = "SI_OPR_SKILL_" .. name .. "_DESC",
        m_RefBattleConditionID = id,
        m_ReturnPriceID = 23,
        m_ReturnPriceValue = 10 * order,
    })
end

artifact(701, 1, 1, "STEADY_AIM")
artifact(702, 1, 2, "WARM_COATS")
artifact(703, 2, 1, "SHORT_BREAKS")
artifact(704, 2, 2, "GOOD_SHOES")
artifact(705, 3, 1, "LOUD_RADIO")
artifact(706, 4, 1, "SECOND_WIND")
