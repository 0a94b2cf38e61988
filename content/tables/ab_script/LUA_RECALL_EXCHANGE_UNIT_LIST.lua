RECALL_EXCHANGE_UNIT_LIST = {
    { Index = 1, UnitExchangeGroupID = 1, UnitID = 1004 },
    { Index = 2, UnitExchangeGroupID = 1, UnitID = 1010 },
    { Index = 3, UnitExchangeGroupID = 1, UnitID = 1012 },
}
