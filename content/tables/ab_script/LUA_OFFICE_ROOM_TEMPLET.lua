-- Where people live. The first one is everybody's; the others are bought one after the other.
local function room(id, section, name, row)
    row.ID, row.SectionID, row.Name = id, section, "SI_OFFICE_ROOM_" .. name
    row.CellX, row.CellY, row.CellZ, row.UnitLimit = row.CellX or 10, 10, 5, 6
    return row
end

-- Where the company works. Size and furniture are the layout's.
local function facility(id, kind, name, music)
    return { ID = id, SectionID = 201, Type = kind, Name = "SI_OFFICE_ROOM_" .. name, FacilityPrefab = "ab_office_facility@" .. name,
        CellX = 10, CellY = 10, CellZ = 5, UnitLimit = 0, DefaultBGM = music }
end

m_OfficeRoom = {
    room(1, 101, "LOUNGE", { CellX = 16 }),
    room(2, 101, "STREET_ROOM", { PriceItemID = 1, Price = 20000 }),
    room(3, 101, "NIGHT_KITCHEN", { PriceItemID = 101, Price = 100, UnlockReqType = "SURT_OPEN_ROOM", UnlockReqValue = 2 }),
    room(4, 102, "SEA_ROOM", {}),
    room(5, 102, "CORNER_ROOM", { PriceItemID = 101, Price = 200 }),
    room(6, 102, "READING_ROOM", { PriceItemID = 101, Price = 200, UnlockReqType = "SURT_OPEN_ROOM", UnlockReqValue = 5 }),
    room(7, 103, "ATTIC", { PriceItemID = 101, Price = 300 }),
    facility(11, "Lab", "LAB"),
    facility(12, "Forge", "WORKSHOP"),
    facility(13, "Hangar", "HANGAR"),
    facility(14, "CEO", "DIRECTOR"),
    facility(15, "Zevozedadi", "LOST_AND_FOUND"),
}
