m_OfficeSection = {
    { SectionID = 101, Order = 1, SectionName = "SI_OFFICE_SECTION_GROUND" },
    { SectionID = 102, Order = 2, SectionName = "SI_OFFICE_SECTION_UPSTAIRS", PriceItemID = 1, Price = 50000,
        UnlockReqType = "SURT_PLAYER_LEVEL", UnlockReqValue = 10 },
    { SectionID = 103, Order = 3, SectionName = "SI_OFFICE_SECTION_ROOFTOP", PriceItemID = 1, Price = 300000,
        UnlockReqType = "SURT_PLAYER_LEVEL", UnlockReqValue = 40 },
    { SectionID = 201, Order = 4, SectionName = "SI_OFFICE_SECTION_FACILITIES", IsFacility = true },
}
