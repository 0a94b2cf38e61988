-- The music of each scene. FOLLOW_LOBBY is whatever the player has chosen for his lobby; scenes without a row keep what plays.
m_dicScenMusicData = {}

for i, scene in ipairs({
    "NSI_HOME", "NSI_TEAM", "NSI_BASE", "NSI_CONTRACT", "NSI_INVENTORY", "NSI_OPERATION", "NSI_EPISODE", "NSI_UNIT_LIST", "NSI_COLLECTION",
    "NSI_SHOP", "NSI_FRIEND", "NSI_WORLDMAP", "NSI_OFFICE",
}) do
    m_dicScenMusicData[i] = { m_ZVM_SCEN_ID = scene, m_MusicName = "FOLLOW_LOBBY" }
end
