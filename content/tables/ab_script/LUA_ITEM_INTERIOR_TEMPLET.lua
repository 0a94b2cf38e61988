-- What rooms are finished and furnished with. Each is an item too, named after its key like the others.
ITEM_INTERIOR_PREFAB = {}

-- Rugs, floors and walls are pictures that are laid out, a view is a layout of its own, and all other pieces are drawn from
-- places/furniture.
local function prefab(key, target, isFlat)
    local bundle = target == "Background" and "AB_OFFICE_VIEW@" or target == "Tile" and "AB_OFFICE_RUG@" or isFlat and "AB_OFFICE_FINISH@"
    return (bundle or "FNC_") .. key
end

-- { id, key, comfort, cells along the front, cells to the back or up }: on = "Floor" unless it says otherwise. use = the acts that people
-- do with it. A finish has no size and says what it finishes.
local function theme(group, rows)
    for _, row in ipairs(rows) do
        local id, key, score = row[1], row[2], row[3]
        local isFlat = row.finishes ~= nil or row.on == "Tile"
        row.m_ItemMiscID, row.m_ItemMiscStrID, row.m_ItemMiscIconName = id, "ITEM_" .. key, "ICON_FNC_" .. key
        row.m_ItemMiscName, row.m_ItemMiscDesc = "SI_ITEM_" .. key .. "_NAME", "SI_ITEM_" .. key .. "_DESC"
        row.m_ItemMiscType, row.m_ItemMiscSubType = "IMT_INTERIOR", row.finishes and "IMST_INTERIOR_DECO" or "IMST_INTERIOR_FURNITURE"
        row.m_ZVM_ITEM_GRADE = score >= 150 and "NIG_SSR" or score >= 100 and "NIG_SR" or score >= 60 and "NIG_R" or "NIG_N"
        row.Target, row.CellX, row.CellY, row.InteriorScore = row.finishes or row.on or "Floor", row[4] or 0, row[5] or 0, score
        row.MaxStack, row.GroupID = row.finishes and 1 or 20, group
        row.PrefabName, row.IsTexture = prefab(key, row.Target, isFlat), isFlat and row.Target ~= "Background"
        row.RefundItemID, row.RefundItemPrice = 1, 100 * score
        row.InteractionGroupID, row.TargetRange = row.use, row.use and 350 or 0
        row.finishes, row.on, row.use = nil, nil, nil
        table.insert(ITEM_INTERIOR_PREFAB, row)
    end
end

-- What every room comes with
theme(nil, {
    { 210001, "NIGHT_VIEW", 0, finishes = "Background" },
    { 210002, "PLAIN_WALL", 0, finishes = "Wall" },
    { 210003, "FLOORBOARDS", 0, finishes = "Floor" },
})

theme("HARBOUR", {
    { 211101, "AQUARIUM", 64, 2, 1, Animation = true, TouchSound = "FX_ROOM_BUBBLES" },
    { 211102, "BAR", 136, 4, 2, use = "DESK", TouchSound = "FX_ROOM_GLASSES" },
    { 211103, "BARREL_TABLE", 52, 1, 1 },
    { 211104, "BOOTH", 112, 3, 2, use = "SEAT" },
    { 211105, "BOTTLE_SHELF", 90, 3, 2, on = "Wall", TouchSound = "FX_ROOM_GLASSES" },
    { 211106, "DIVING_SUIT", 52, 1, 1 },
    { 211107, "JUKEBOX", 52, 1, 1, use = "MUSIC", PlayBGM = "HARBOUR_LIGHTS" },
    { 211108, "KEG_SEAT", 52, 1, 1, use = "SEAT" },
    { 211109, "MIRAS_STAGE", 160, 2, 2, use = "MIRAS_STAGE" },
    { 211110, "NEON_FISH", 50, 2, 1, on = "Wall" },
    { 211111, "PORTHOLE", 70, 2, 2, on = "Wall" },
    { 211112, "COMPASS_RUG", 60, 3, 3, on = "Tile" },
    { 210011, "DECK_PLANKS", 60, finishes = "Floor" },
    { 210012, "TARRED_PLANKS", 60, finishes = "Wall" },
    { 210013, "HARBOUR_VIEW", 60, finishes = "Background" },
})

theme("OFFICE", {
    { 211003, "BLINDS", 90, 2, 3, on = "Wall" },
    { 211201, "CASE_BOARD", 90, 3, 2, on = "Wall" },
    { 211202, "CAT_CABINET", 52, 1, 1, TouchSound = "FX_ROOM_CAT" },
    { 211203, "COMPLAINTS", 88, 2, 2, use = "BAG" },
    { 211204, "DISPATCH_DESK", 112, 3, 2, use = "DESK" },
    { 211205, "EMERGENCY_POWER", 52, 1, 1, Animation = true, TouchSound = "FX_ROOM_ENGINE" },
    { 211206, "HOBS_CORNER", 160, 2, 2, use = "HOBS_CORNER" },
    { 211207, "OVERTIME_BED", 112, 2, 3, use = "BED" },
    { 211208, "RUBBER_PLANT", 52, 1, 1 },
    { 211209, "SHIFT_CLOCKS", 60, 3, 1, on = "Wall", TouchSound = "FX_ROOM_CLOCK" },
    { 211210, "VENDING_MACHINE", 52, 1, 1, TouchSound = "FX_ROOM_VENDING" },
    { 211211, "MOON_CARPET", 60, 4, 3, on = "Tile" },
    { 210014, "CHECKED_LINO", 60, finishes = "Floor" },
    { 210015, "OFFICE_STRIPES", 60, finishes = "Wall" },
})

theme("PARLOUR", {
    { 211301, "FIREPLACE", 76, 3, 1, TouchSound = "FX_ROOM_FIRE" },
    { 211302, "FRINGED_LAMP", 52, 1, 1, TouchSound = "FX_ROOM_SWITCH" },
    { 211303, "GRAMOPHONE", 52, 1, 1, use = "MUSIC", PlayBGM = "ROOM_404" },
    { 211304, "LACE_WINDOW", 120, 3, 3, on = "Wall" },
    { 211305, "PORTRAITS", 90, 3, 2, on = "Wall" },
    { 211306, "QUILT_BED", 112, 2, 3, use = "BED" },
    { 211307, "ROCKING_CHAIR", 52, 1, 1, use = "SEAT" },
    { 211308, "CHAIR_404", 160, 2, 2, use = "CHAIR_404" },
    { 211001, "SUNDAY_SOFA", 112, 3, 2, use = "SEAT" },
    { 211309, "TALL_CLOCK", 52, 1, 1, Animation = true, TouchSound = "FX_ROOM_CLOCK" },
    { 211310, "TEA_TABLE", 88, 2, 2 },
    { 211002, "ROSE_RUG", 60, 4, 3, on = "Tile" },
    { 210016, "HERRINGBONE", 60, finishes = "Floor" },
    { 210017, "ROSE_WALLPAPER", 60, finishes = "Wall" },
    { 210018, "SNOW_VIEW", 60, finishes = "Background" },
})

theme("ROOF", {
    { 211401, "DECK_CHAIR", 64, 1, 2, use = "BED" },
    { 211402, "IVY", 90, 2, 3, on = "Wall" },
    { 211403, "LANTERNS", 70, 4, 1, on = "Wall" },
    { 211404, "LEMON_TREE", 52, 1, 1 },
    { 211405, "PIGEON_LOFT", 52, 1, 1, TouchSound = "FX_ROOM_PIGEONS" },
    { 211406, "PIRATE_RADIO", 52, 1, 1, use = "MUSIC", PlayBGM = "FIRST_TRAM" },
    { 211407, "PORCH_SWING", 112, 3, 2, use = "SEAT" },
    { 211408, "RAIN_TUB", 88, 2, 2, use = "SEAT" },
    { 211409, "TELESCOPE", 52, 1, 1 },
    { 211410, "TOMATO_BED", 64, 2, 1 },
    { 211411, "WIND_WHEEL", 52, 1, 1, Animation = true },
    { 211412, "LAWN", 60, 3, 3, on = "Tile" },
    { 210019, "ROOF_TILES", 60, finishes = "Floor" },
    { 210020, "CHIMNEY_BRICK", 60, finishes = "Wall" },
    { 210021, "CLOUD_VIEW", 60, finishes = "Background" },
})
