-- Where a room celebrates, how often, and how people come home from it.
OFFICE_PARTY_TEMPLET = {
    { IDX = 1, IllustID = "AB_OFFICE_PARTY@UNDER_THE_CRANES", IllustRatio = 2, PartyEndAni = { "CHEER" } },
    { IDX = 2, IllustID = "AB_OFFICE_PARTY@MARKET_SUPPER", IllustRatio = 2, PartyEndAni = { "CHEER" } },
    { IDX = 3, IllustID = "AB_OFFICE_PARTY@LAST_WALTZ", IllustRatio = 1, PartyEndAni = { "CHEER" } },
}
