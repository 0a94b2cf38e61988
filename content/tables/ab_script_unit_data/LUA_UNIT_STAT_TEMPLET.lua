-- Stats and deploy cost of characters, trophies and monsters. Ships and operators stand in the second file.

-- What a role is good at, at level 1. Ratings such as defence count against 1000: 1000 defence halves a hit.
local ROLES = {
    STRIKER = { hp = 1200, atk = 130, def = 60, critical = 80, hit = 120, evade = 60 },
    RANGER = { hp = 900, atk = 120, def = 40, critical = 90, hit = 130, evade = 70 },
    DEFENDER = { hp = 2000, atk = 80, def = 110, critical = 30, hit = 90, evade = 20 },
    SNIPER = { hp = 700, atk = 170, def = 30, critical = 130, hit = 160, evade = 50 },
    SUPPORTER = { hp = 900, atk = 70, def = 45, critical = 40, hit = 100, evade = 60 },
    SIEGE = { hp = 1300, atk = 160, def = 60, critical = 40, hit = 70, evade = 20 },
    TOWER = { hp = 1500, atk = 110, def = 80, critical = 60, hit = 150, evade = 10 },
}

local GRADES = { N = 0.85, R = 1, SR = 1.15, SSR = 1.3 }

-- A level adds a twentieth of the first to HP and attack, and a twelfth to ratings.
local function stats(role, factor, hpFactor)
    local function layer(share, ratingShare)
        return {
            NST_HP = role.hp * factor * share * (hpFactor or 1),
            NST_ATK = role.atk * factor * share,
            NST_DEF = role.def * factor * ratingShare,
            NST_CRITICAL = role.critical * factor * ratingShare,
            NST_HIT = role.hit * factor * ratingShare,
            NST_EVADE = role.evade * factor * ratingShare,
        }
    end
    local first = layer(1, 1)
    first.NST_CRITICAL_DAMAGE_RATE = 0.5
    return { m_Stat = first, m_StatPerLevel = layer(1 / 20, 1 / 12) }
end

-- `nimble` is what a level adds to the evasion of monsters that are hard to hit. A blow misses only whoever evades at least as well as the other aims,
-- so it keeps just above the aim of ordinary people who meet them: a little better aim pays. Nobody misses them on the first evening.
local function unit(name, role, grade, cost, more)
    more = more or {}
    local data = stats(ROLES[role], GRADES[grade], more.hp)
    if more.nimble then
        data.m_Stat.NST_EVADE, data.m_StatPerLevel.NST_EVADE = 0, more.nimble
    end
    return {
        m_UnitStrID = "ZVM_UNIT_" .. name,
        m_RespawnCost = cost,
        m_RespawnCount = more.count or 1,
        m_StatData = data,
    }
end

-- Never fights: what all units share in battle, and trophies.
local function idle(name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_StatData = { m_Stat = { NST_HP = 1 } } }
end

m_dicZVMUnitStatByID = {
    idle "BASE_NORMAL", idle "BASE_SHIP", idle "BASE_GREAT", idle "BASE_HUNTED",

    unit("MAREN", "STRIKER", "SR", 4),
    unit("MAREN_LAST_TRAIN", "STRIKER", "SR", 5, { hp = 1.15 }),
    unit("TOBIN", "RANGER", "R", 3),
    unit("ILSE", "SUPPORTER", "SR", 4),
    unit("DARIO", "DEFENDER", "R", 3),
    unit("SUNA", "SNIPER", "SSR", 5),
    unit("PIKE", "STRIKER", "N", 2),
    unit("WREN", "RANGER", "N", 2, { count = 2, hp = 0.6 }),
    unit("GRETA", "SUPPORTER", "R", 3),
    unit("BRASS_FOUR", "DEFENDER", "SR", 4),
    unit("KITE", "RANGER", "R", 3),
    unit("OLD_DOROTHY", "SIEGE", "SR", 6),
    unit("LUCAN", "STRIKER", "SSR", 5),
    unit("LUCAN_UNLIT", "STRIKER", "SSR", 6, { hp = 1.2 }),
    unit("NOOR", "DEFENDER", "SSR", 5),
    unit("VESPER", "SNIPER", "SR", 4),
    unit("HOB", "TOWER", "N", 2),
    unit("MIRA", "SUPPORTER", "SSR", 5),
    unit("CASS", "SIEGE", "R", 5),
    unit("OTTO", "STRIKER", "R", 3, { count = 2, hp = 0.6 }),
    unit("YUL", "RANGER", "SR", 4),
    unit("BRAM", "DEFENDER", "N", 2),
    unit("ODA", "SNIPER", "R", 3),
    unit("SIGNE", "TOWER", "SR", 4),
    unit("INES", "RANGER", "SSR", 5),
    unit("PHAROS", "SIEGE", "SSR", 6),
    unit("ABEL", "TOWER", "R", 3),
    unit("NEEDLE", "SNIPER", "R", 3),
    unit("COLM", "SUPPORTER", "N", 2),
    unit("EMMER", "STRIKER", "R", 3),
    unit("CHIME", "STRIKER", "N", 2),
    unit("AMBROSE", "RANGER", "R", 3),
    unit("JEM", "SIEGE", "N", 2),
    unit("CORDELIA", "RANGER", "SSR", 5, { hp = 1.3 }),
    unit("DAGNY", "DEFENDER", "SR", 4),
    unit("LAZLO", "SUPPORTER", "SR", 4, { hp = 1.2 }),
    unit("WICK", "DEFENDER", "R", 3, { hp = 1.15 }),
    unit("ROZA", "TOWER", "SSR", 5),
    unit("NELL", "STRIKER", "SR", 4),
    unit("SILAS", "SUPPORTER", "SR", 4, { hp = 1.25 }),
    unit("CINDERS", "RANGER", "R", 3),

    idle "MEMO", idle "CASE_FILE", idle "FIELD_REPORT", idle "SEALED_ARCHIVE",
    idle "RECEIPT", idle "TELEGRAM", idle "FLOOR_PLAN", idle "FIRST_PAGE",

    unit("HUSK", "STRIKER", "N", 2, { hp = 0.7 }),
    unit("NEWSBOY", "SUPPORTER", "N", 1),
    unit("SPITTER", "RANGER", "N", 2, { hp = 0.7 }),
    unit("GUTTER_WALL", "DEFENDER", "R", 3),
    unit("CROW", "RANGER", "N", 2, { hp = 0.5, nimble = 14 }),
    unit("COLLECTOR", "SNIPER", "R", 4),
    unit("HYMNAL", "SUPPORTER", "R", 4),
    unit("TOLL_KEEPER", "SIEGE", "SR", 7, { hp = 5 }),
    unit("NIGHT_MAYOR", "STRIKER", "SSR", 10, { hp = 12 }),
    unit("KEG_RUNNER", "STRIKER", "N", 2, { hp = 0.5 }),
    unit("STOWAWAY", "STRIKER", "R", 3, { hp = 0.6, nimble = 17 }),
    unit("MOTH", "SUPPORTER", "N", 3, { hp = 0.7, nimble = 14 }),
    unit("PALLBEARER", "SIEGE", "R", 5, { hp = 1.3 }),

    -- As good as when they are ours. Their battles say how much they stand there.
    unit("DARK_OLD_DOROTHY", "SIEGE", "SR", 6),
    unit("DARK_LUCAN_UNLIT", "STRIKER", "SSR", 6, { hp = 1.2 }),
    unit("DARK_PHAROS", "SIEGE", "SSR", 6),
}

-- The greater form is as good. Its battles say how much more it stands there.
for _, boss in ipairs {
    { "DROWNED_DIVER", "STRIKER", 12 }, { "NIGHT_CRANE", "SIEGE", 11 }, { "FIGUREHEAD", "STRIKER", 12 }, { "LAMP_WHALE", "SIEGE", 12 }, { "CHANDELIER", "TOWER", 10 },
} do
    for _, form in ipairs { "", "GREATER_" } do
        table.insert(m_dicZVMUnitStatByID, unit(form .. boss[1], boss[2], "SSR", 10, { hp = boss[3] }))
    end
end
