-- What battles may drop. One row of a group is drawn, all with the same chance.
REWARD_TEMPLET = {}

-- Rows are { id, least, most }; one is given where no number stands.
local function group(id, name, kind, rows)
    for _, row in ipairs(rows) do
        table.insert(REWARD_TEMPLET, {
            m_RewardGroupID = id, m_RewardGroupStrID = name, m_RewardType = kind, m_RewardID = row[1], m_RewardStrID = "", m_Ratio = 1,
            m_Quantity_Min = row[2] or 1, m_Quantity_Max = row[3] or row[2] or 1, m_EquipExp_Min = 0, m_EquipExp_Max = 0,
            m_DateStrID = row.during,
        })
    end
end

group(1, "STREET_FINDS", "RT_MISC", { { 1018, 1, 3 }, { 1031, 1, 2 }, { 1061, 1, 2 } })
group(2, "HARBOUR_FINDS", "RT_MISC", { { 1062, 1, 2 }, { 1063, 1, 2 }, { 1071, 2, 4 } })
group(3, "PLAIN_GEAR", "RT_EQUIP", { { 51101 }, { 52101 }, { 53101 }, { 59001 } })
group(4, "GOOD_GEAR", "RT_EQUIP", { { 51102 }, { 52102 }, { 53102 }, { 59002 } })
group(5, "FINE_GEAR", "RT_EQUIP", { { 51103 }, { 52103 }, { 53103 }, { 51203 }, { 52203 }, { 53203 }, { 59003 } })
group(6, "RARE_FINDS", "RT_MISC", { { 1013, 1, 2 }, { 1019 }, { 1032, 1, 2 }, { 1072, 1, 2 } })
group(7, "RECRUITS", "RT_UNIT", { { 1007 }, { 1008 }, { 1022 }, { 1029 }, { 1011 }, { 1027 } })
group(8, "KEEPSAKES", "RT_MOLD", { { 70201 }, { 70301 } })

-- A raid's, for whoever has fought it: of several kinds.
group(21, "RAID_FALLEN", "RT_MISC", { { 101, 40, 80 }, { 1013, 2, 4 }, { 1019, 1, 2 }, { 1072, 2, 4 }, { 1032, 2, 4 }, { 28, 20, 40 } })
group(21, "RAID_FALLEN", "RT_EQUIP", { { 51103 }, { 52103 }, { 53103 }, { 59003 } })
group(21, "RAID_FALLEN", "RT_MOLD", { { 70201 }, { 70301 } })
group(21, "RAID_FALLEN", "RT_UNIT", { { 1011 }, { 1027 } })
group(22, "RAID_GONE", "RT_MISC", { { 1018, 2, 4 }, { 1031, 2, 3 }, { 1062, 1, 2 }, { 1071, 2, 4 }, { 28, 10, 20 } })
group(22, "RAID_GONE", "RT_EQUIP", { { 51101 }, { 52101 }, { 53101 } })

group(12, "FESTIVAL_TREATS", "RT_MISC", { { 1031, during = "INTERVAL_THIS_MONTH" }, { 1032, during = "INTERVAL_THIS_MONTH" },
    { 1033, during = "INTERVAL_THIS_MONTH" } })
group(11, "DROP_OF_THE_MONTH", "RT_MISC", { { 2001, during = "INTERVAL_THIS_MONTH" } })
