-- The support that can be ordered for a raid. The buildings of its city raise the level; what a level does lasts the whole battle.
m_RaidBuffTemplet = {}

local function support(id, name, price, effect)
    for level = 1, 5 do
        local row = effect(level)
        row.ID, row.LEVEL, row.RAID_BUFF_NAME, row.RAID_BUFF_COST = id, level, name, price + 2 * level
        table.insert(m_RaidBuffTemplet, row)
    end
end

local function buff(name) return function(level) return { BUFF_STR_ID_LIST = { "BUFF_RAID_" .. name .. "_" .. level } } end end

support(1, "ATTACK", 6, buff "ATTACK")
support(2, "HEALTH", 4, buff "HEALTH")
support(3, "SKILLS", 4, buff "SKILLS")
support(4, "SUPPLY", 8, function(level) return { COST_CHARGE_RATE = 0.05 + 0.05 * level } end)
