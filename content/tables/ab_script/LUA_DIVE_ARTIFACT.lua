-- An artifact lies over every battle of the dive as its battle condition, and is traded in at the end.
DIVE_ARTIFACT = {}

for index, artifact in ipairs {
    { "STEADY_AIM", "ALL", 3000 }, { "WARM_COATS", "ALL", 3000 }, { "GOOD_SHOES", "ALL", 2000 }, { "SHORT_BREAKS", "ALL", 4000 },
    { "LOUD_RADIO", "ALL", 4000 }, { "SECOND_WIND", "ALL", 2000 }, { "MOON_PEARL", "COUNTER", 5000 }, { "LANTERN_FISH", "COUNTER", 3000 },
    { "HARPOON", "SOLDIER", 5000 }, { "DIVING_HELMET", "SOLDIER", 3000 }, { "PROPELLER", "MECHANIC", 3000 }, { "OIL_CAN", "MECHANIC", 3000 },
    { "MESSAGE_BOTTLE", "ETC", 6000 }, { "LIFE_RING", "ETC", 6000 }, { "FERRY_TOLL", "ETC", 25000 },
} do
    local name, category, price = table.unpack(artifact)
    DIVE_ARTIFACT[index] = {
        m_ArtifactID = index, m_ArtifactMiscIconName = "ARTIFACT_" .. name, m_Category = "NDAC_" .. category, m_ReturnPrice = price,
        m_RefBattleCondition_ID = name ~= "FERRY_TOLL" and 400 + index or nil,
        m_ArtifactName = "SI_DIVE_ARTIFACT_" .. name,
        m_ArtifactMiscDesc_1 = "SI_DIVE_ARTIFACT_" .. name .. "_STORY", m_ArtifactMiscDesc_2 = "SI_DIVE_ARTIFACT_" .. name .. "_EFFECT",
    }
end
