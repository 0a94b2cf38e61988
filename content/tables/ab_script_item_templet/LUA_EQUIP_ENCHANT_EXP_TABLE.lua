-- Experience from each enchant level to the next. At the last level there is no next.
local LAST_LEVEL = 10
local GRADES = { N = 1, R = 1.3, SR = 1.8, SSR = 2.5 }

EQUIP_ENCHANT_EXP_TABLE = {}

for tier = 1, 5 do
    for level = 0, LAST_LEVEL do
        local row = {
            m_EquipTier = tier,
            m_EquipEnchantLevel = level,
            -- An enchanted piece gives back about half of what it took.
            m_ReqEnchantFeedEXPBonusRate = 1 + 0.1 * level * level,
        }
        for grade, factor in pairs(GRADES) do
            row["m_ReqLevelupEXP_" .. grade] = level < LAST_LEVEL and math.floor(60 * tier * (level + 1) * factor) or 0
        end
        table.insert(EQUIP_ENCHANT_EXP_TABLE, row)
    end
end
