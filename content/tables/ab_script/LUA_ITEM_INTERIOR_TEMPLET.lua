-- What rooms are finished and furnished with. Each is an item too, named after its key like the others.
ITEM_INTERIOR_PREFAB = {}

-- A finish has no size.
local function interior(id, key, target, score, x, y, row)
    row = row or {}
    row.m_ItemMiscID, row.m_ItemMiscStrID, row.m_ItemMiscIconName = id, "ITEM_" .. key, "ICON_FNC_" .. key
    row.m_ItemMiscName, row.m_ItemMiscDesc = "SI_ITEM_" .. key .. "_NAME", "SI_ITEM_" .. key .. "_DESC"
    row.m_ItemMiscType, row.m_ItemMiscSubType, row.m_ZVM_ITEM_GRADE = "IMT_INTERIOR", x and "IMST_INTERIOR_FURNITURE" or "IMST_INTERIOR_DECO", "NIG_N"
    row.Target, row.CellX, row.CellY, row.InteriorScore, row.MaxStack = target, x or 0, y or 0, score, x and 20 or 1
    local bundle = x and "FNC_" or target == "Background" and "AB_OFFICE_VIEW@" or "AB_OFFICE_FINISH@"
    row.PrefabName, row.IsTexture, row.RefundItemID, row.RefundItemPrice = bundle .. key, not x, 1, 100 * score
    table.insert(ITEM_INTERIOR_PREFAB, row)
end

interior(210001, "NIGHT_VIEW", "Background", 0)
interior(210002, "PLAIN_WALL", "Wall", 0)
interior(210003, "FLOORBOARDS", "Floor", 0)
interior(211001, "SOFA", "Floor", 40, 3, 2, { GroupID = "LOUNGE", InteractionGroupID = "SEAT", TargetRange = 200 })
interior(211002, "RUG", "Tile", 20, 4, 3, { GroupID = "LOUNGE" })
interior(211003, "CITY_MAP", "Wall", 30, 2, 3, { GroupID = "BRIEFING" })
