-- What boxes and molds give, one draw each. A row's ratio is its weight within the group.
RANDOM_ITEM_BOX = {}

-- Rows are { id, ratio, least, most }; one is given where no number stands.
local function box(group, kind, rows)
    for order, row in ipairs(rows) do
        local id, ratio, least, most = table.unpack(row)
        table.insert(RANDOM_ITEM_BOX, {
            m_RewardGroupID = group,
            m_RewardType = kind,
            m_RewardID = id,
            m_Ratio = ratio,
            m_FreeQuantity_Min = least or 1,
            m_FreeQuantity_Max = most or least or 1,
            m_OrderList = order,
        })
    end
end

for style = 1, 3 do
    for slot = 1, 3 do
        local first = 50000 + style * 1000 + slot * 100
        box(70000 + style * 10 + slot, "RT_EQUIP", { { first + 4, 5 }, { first + 3, 15 }, { first + 2, 30 }, { first + 1, 50 } })
    end
end

box(70101, "RT_EQUIP", { { 59004, 5 }, { 59003, 15 }, { 59002, 30 }, { 59001, 50 } })
box(70201, "RT_EQUIP", { { 51154, 50 }, { 51354, 50 } })
box(70301, "RT_EQUIP", { { 51105, 1 }, { 52105, 1 }, { 53105, 1 } })
box(70401, "RT_MISC", { { 1019, 20, 1, 2 }, { 1018, 80, 2, 4 } })
box(70501, "RT_MISC", { { 1073, 5 }, { 1072, 25, 1, 2 }, { 1071, 70, 4, 8 } })

box(2001, "RT_MISC", { { 101, 2, 50 }, { 1018, 18, 2, 5 }, { 3, 30, 5, 10 }, { 1, 50, 3000, 8000 } })
box(2002, "RT_EQUIP", { { 51104, 1 }, { 52104, 1 }, { 53104, 1 }, { 51103, 4 }, { 52103, 4 }, { 53103, 4 }, { 59002, 15 } })
box(2003, "RT_MISC", { { 1013, 1, 3 }, { 1035, 1 }, { 1012, 1, 2 } })

local function choices(group, kind, ids, count)
    for order, id in ipairs(ids) do
        ids[order] = { id, 1, count }
    end
    box(group, kind, ids)
end

choices(2201, "RT_UNIT", { 1001, 1004, 1005, 1006, 1010, 1013, 1015, 1016, 1018, 1021, 1023, 1025 })
choices(2202, "RT_SHIP", { 21001, 21005, 21022 })
choices(2203, "RT_EQUIP", { 51104, 51204, 51304, 52104, 52204, 52304, 53104, 53204, 53304 })
choices(2204, "RT_MISC", { 1061, 1062, 1063, 1071, 1018 }, 5)
choices(2205, "RT_OPERATOR", { 30001, 30002, 30003 })

-- The shop's packages, which give every row.
box(2401, "RT_MISC", { { 1001, 1, 10 }, { 1031, 1, 5 }, { 1, 1, 10000 } })
box(2402, "RT_UNIT", { { 1013, 1 } })
box(2402, "RT_MISC", { { 1032, 1, 2 }, { 1001, 1, 10 } })
box(2403, "RT_MISC", { { 1013, 1, 10 }, { 1012, 1, 10 }, { 1064, 1, 1 } })
box(2404, "RT_MISC", { { 1018, 1, 30 }, { 1019, 1, 4 }, { 1, 1, 10000 } })
box(2405, "RT_MISC", { { 1034, 1, 3 }, { 2002, 1, 2 }, { 1, 1, 40000 } })
box(2406, "RT_MISC", { { 211001, 1, 2 }, { 211002, 1, 1 }, { 211003, 1, 1 } })
box(2411, "RT_MISC", { { 601, 1, 30 }, { 2, 1, 200 } })
box(2412, "RT_MISC", { { 601, 1, 100 }, { 1001, 1, 1 }, { 1031, 1, 5 } })
box(2413, "RT_MISC", { { 601, 1, 250 }, { 1034, 1, 3 }, { 1064, 1, 1 } })

-- All that a theme takes, floor and view included.
box(2421, "RT_MISC", {
    { 210011, 1, 1 }, { 210012, 1, 1 }, { 210013, 1, 1 }, { 211101, 1, 1 }, { 211102, 1, 1 }, { 211103, 1, 2 }, { 211104, 1, 1 },
    { 211105, 1, 1 }, { 211106, 1, 1 }, { 211107, 1, 1 }, { 211108, 1, 5 }, { 211109, 1, 1 }, { 211110, 1, 1 }, { 211111, 1, 3 },
    { 211112, 1, 1 },
})
box(2422, "RT_MISC", {
    { 210014, 1, 1 }, { 210015, 1, 1 }, { 211003, 1, 3 }, { 211201, 1, 1 }, { 211202, 1, 1 }, { 211203, 1, 1 }, { 211204, 1, 1 },
    { 211205, 1, 1 }, { 211206, 1, 1 }, { 211207, 1, 1 }, { 211208, 1, 2 }, { 211209, 1, 1 }, { 211210, 1, 1 }, { 211211, 1, 1 },
})
box(2423, "RT_MISC", {
    { 210016, 1, 1 }, { 210017, 1, 1 }, { 210018, 1, 1 }, { 211001, 1, 1 }, { 211002, 1, 1 }, { 211301, 1, 1 }, { 211302, 1, 2 },
    { 211303, 1, 1 }, { 211304, 1, 2 }, { 211305, 1, 2 }, { 211306, 1, 1 }, { 211307, 1, 2 }, { 211308, 1, 1 }, { 211309, 1, 1 },
    { 211310, 1, 1 },
})
box(2424, "RT_MISC", {
    { 210019, 1, 1 }, { 210020, 1, 1 }, { 210021, 1, 1 }, { 211401, 1, 1 }, { 211402, 1, 2 }, { 211403, 1, 2 }, { 211404, 1, 2 },
    { 211405, 1, 1 }, { 211406, 1, 1 }, { 211407, 1, 1 }, { 211408, 1, 1 }, { 211409, 1, 1 }, { 211410, 1, 2 }, { 211411, 1, 1 },
    { 211412, 1, 1 },
})
