-- Units that may be given back for a time, for another of their exchange group and all that their growth cost.
RECALL_UNIT_TEMPLET = {
    { Index = 1, ExchangeDateStrID = "INTERVAL_MONTH_FIRST_HALF", UnitID = 1016, UnitExchangeGroupID = 1 },
    { Index = 2, ExchangeDateStrID = "INTERVAL_MONTH_SECOND_HALF", UnitID = 1021, UnitExchangeGroupID = 1 },
    { Index = 3, ExchangeDateStrID = "INTERVAL_THIS_MONTH", UnitID = 21005 },
    { Index = 4, ExchangeDateStrID = "INTERVAL_THIS_MONTH", UnitID = 1026, UnitExchangeGroupID = 1 },
}
