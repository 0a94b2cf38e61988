-- An artifact does for a dive what the battle condition of its name does for a battle.
local function artifact(id, name, condition, price)
    return {
        m_ArtifactID = id, m_ArtifactMiscIconName = "ARTIFACT_" .. name, m_Category = "NDAC_ALL", m_RefBattleCondition_ID = condition, m_ReturnPrice = price,
        m_ArtifactName = "SI_DIVE_ARTIFACT_" .. name,
        m_ArtifactMiscDesc_1 = "SI_DIVE_ARTIFACT_" .. name .. "_STORY", m_ArtifactMiscDesc_2 = "SI_DIVE_ARTIFACT_" .. name .. "_EFFECT",
    }
end

DIVE_ARTIFACT = {
    artifact(1, "STEADY_AIM", 11, 300),
    artifact(2, "WARM_COATS", 12, 300),
    artifact(3, "GOOD_SHOES", 14, 200),
}
