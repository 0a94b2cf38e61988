-- The music of each scene. FOLLOW_LOBBY is whatever the player has chosen for his lobby; scenes without a row keep what plays.
m_dicScenMusicData = {}

local function music(name, scenes)
    for _, scene in ipairs(scenes) do
        table.insert(m_dicScenMusicData, { m_ZVM_SCEN_ID = "NSI_" .. scene, m_MusicName = name })
    end
end

music("FOLLOW_LOBBY", {
    "HOME", "TEAM", "BASE", "CONTRACT", "INVENTORY", "OPERATION", "EPISODE", "UNIT_LIST", "COLLECTION", "SHOP", "FRIEND",
})
music("UI_OFFICE", { "OFFICE" })
music("UI_WORLDMAP", { "WORLDMAP" })
music("UI_DIVE", { "DIVE_READY", "DIVE", "DIVE_RESULT" })
music("UI_PVP_02", {
    "GAUNTLET_INTRO", "GAUNTLET_LOBBY", "GAUNTLET_MATCH_READY", "GAUNTLET_MATCH", "GAUNTLET_ASYNC_READY", "GAUNTLET_LEAGUE_ROOM",
    "GAUNTLET_PRIVATE_READY", "GAUNTLET_PRIVATE_ROOM", "GAUNTLET_PRIVATE_ROOM_DECK_SELECT",
})
music("UI_GUILD", { "GUILD_INTRO", "GUILD_LOBBY", "GUILD_COOP" })
music("UI_HUNT", { "FIERCE_BATTLE_SUPPORT", "RAID", "RAID_READY" })
music("OVERTIME", { "TRIM_RESULT" })
music("STORY_OMEN", { "SHADOW_PALACE" })
