local function room(id, section, name, row)
    row.ID, row.SectionID, row.Name, row.CellX, row.CellY, row.CellZ, row.UnitLimit = id, section, "SI_OFFICE_ROOM_" .. name, 10, 10, 5, 6
    return row
end

m_OfficeRoom = {
    room(1, 101, "LOUNGE", {}),
    room(2, 102, "STREET_SIDE", {}),
    room(3, 102, "ATTIC", { PriceItemID = 101, Price = 200, UnlockReqType = "SURT_OPEN_ROOM", UnlockReqValue = 2 }),
}
