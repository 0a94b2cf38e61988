-- The tabs of the crafting screen. The first of the orders is the one that a tab opens with.
local SORTS = { "ST_Makeable", "ST_Tier", "ST_Grade" }

local function tab(order, id, name, filters)
    return {
        IDX = order,
        m_TabOrder = order,
        m_MoldTabID = id,
        m_MoldTabName = "SI_MOLD_TAB_" .. name,
        m_MoldTabIconName = "ICON_CRAFT_" .. name,
        m_MoldTab_Filter = filters,
        m_MoldTab_Sort = SORTS,
    }
end

ITEM_MOLD_TAB = {
    tab(1, "MT_EQUIP", "EQUIP", { "FT_EquipPosition", "FT_UnitType", "FT_Makeable" }),
    tab(2, "MT_EQUIP_PRIVATE", "KEEPSAKE", { "FT_EquipPosition", "FT_Makeable" }),
    tab(3, "MT_EQUIP_RELIC", "RELIC", { "FT_EquipPosition", "FT_Makeable" }),
    tab(4, "MT_MISC_1", "MATERIAL", { "FT_Makeable" }),
    tab(5, "MT_SHIP", "SHIP", { "FT_Makeable" }),
}
