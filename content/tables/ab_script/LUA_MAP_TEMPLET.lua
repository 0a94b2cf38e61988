-- The lanes. x runs from one ship to the other, z into the depth; the art of a map lies in the bundle named after it.

local function map(id, name, width, more)
    local row = {
        m_MapID = id,
        m_MapStrID = "AB_MAP_" .. name,
        m_MusicName = "BATTLE_NORMAL_01",
        m_PVPMusicName = "BATTLE_ARENA_01",
        m_fMinX = -width / 2,
        m_fMaxX = width / 2,
        m_fMinZ = -70,
        m_fMaxZ = 70,
        -- The camera keeps a quarter of the view's width away from these. So the whole ship is seen even on a narrow screen, and what
        -- is fought at the lane's far end does not stand at the screen's edge.
        m_fCamMinX = -width / 2 + 80,
        m_fCamMaxX = width / 2 + 96,
        m_fCamMinY = 240,
        m_fCamMaxY = 240,
        -- One unit is a pixel of 1920 x 1080. The difference is how far a shake may go.
        m_fCamSize = 540,
        m_fCamSizeMax = 564,
        m_listMapLayer = {
            { m_LayerName = "SKY", m_fMoveFactor = 1 },
            { m_LayerName = "FAR", m_fMoveFactor = 0.8 },
            { m_LayerName = "MIDDLE", m_fMoveFactor = 0.5 },
            { m_LayerName = "NEAR", m_fMoveFactor = 0 },
            { m_LayerName = "FRONT", m_fMoveFactor = -0.3 },
        },
    }
    for key, value in pairs(more or {}) do row[key] = value end
    return row
end

-- By the water they fight to another tune.
local function waterside() return { m_MusicName = "BATTLE_NORMAL_02" } end

m_listZVMMapTemplet = {
    map(1, "NIGHT_STREET", 2400),
    map(2, "HARBOUR", 2800, waterside()),
    map(3, "OLD_BRIDGE", 2600),
    map(4, "NIGHT_MARKET", 2600),
    map(5, "TOWN_HALL", 2600),
    -- The arena, dives, the Shadow Palace and raids.
    map(6, "DRY_DOCK", 2400, { m_bUsePVP = true }),
    map(7, "DROWNED_LINE", 2600, waterside()),
    map(8, "WALTZ_HALL", 2600),
    map(9, "WRECK_SANDS", 2600, waterside()),
    map(10, "GLASSWORKS", 2600),
    map(11, "ROOFTOPS", 2600),
    map(12, "ARCHIVE", 2600, waterside()),
}
