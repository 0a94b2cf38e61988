-- Events whose missions earn points for a tab of the shop. Of those that are running, the home screen shows the one that began first.
POINTEXCHANGE_TEMPLET = {
    {
        PointExchangeID = 1,
        OpenTag = "",
        IntervalTag = "INTERVAL_THIS_MONTH",
        MissionTabID = 20,
        ShopTabStrID = "TAB_EVENT",
        ShopTabID = 0,
        UsePointID = { 601 },
        PointExchangeBannerID = "BANNER_LANTERN_FESTIVAL",
        PointExchangeBannerTitleID = "TITLE_LANTERN_FESTIVAL",
        PointExchangePrefabID = "POINT_EXCHANGE_LANTERN_FESTIVAL",
    },
}
