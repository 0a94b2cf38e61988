-- An artifact lies over every battle of the dive as its battle condition, and is traded in at the end.
DIVE_ARTIFACT = {}

for index, artifact in ipairs {
    { "STEADY_AIM", "ALL", 300 }, { "WARM_COATS", "ALL", 300 }, { "GOOD_SHOES", "ALL", 200 }, { "SHORT_BREAKS", "ALL", 400 },
    { "LOUD_RADIO", "ALL", 400 }, { "SECOND_WIND", "ALL", 200 }, { "MOON_PEARL", "COUNTER", 500 }, { "LANTERN_FISH", "COUNTER", 300 },
    { "HARPOON", "SOLDIER", 500 }, { "DIVING_HELMET", "SOLDIER", 300 }, { "PROPELLER", "MECHANIC", 300 }, { "OIL_CAN", "MECHANIC", 300 },
    { "MESSAGE_BOTTLE", "ETC", 600 }, { "LIFE_RING", "ETC", 600 }, { "FERRY_TOLL", "ETC", 2500 },
} do
    local name, category, price = table.unpack(artifact)
    DIVE_ARTIFACT[index] = {
        m_ArtifactID = index, m_ArtifactMiscIconName = "ARTIFACT_" .. name, m_Category = "NDAC_" .. category, m_ReturnPrice = price,
        m_RefBattleCondition_ID = name ~= "FERRY_TOLL" and 400 + index or nil,
        m_ArtifactName = "SI_DIVE_ARTIFACT_" .. name,
        m_ArtifactMiscDesc_1 = "SI_DIVE_ARTIFACT_" .. name .. "_STORY", m_ArtifactMiscDesc_2 = "SI_DIVE_ARTIFACT_" .. name .. "_EFFECT",
    }
end
