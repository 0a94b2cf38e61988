-- Offered only where the tag AD_REWARD is open and a provider shows advertisements.
AD_TEMPLET = {
    { IDX = 1, OpenTag = "", AdRewardStrID = "AD_CREDIT", AdItemID = 1, DayLimit = 3, WatchCoolTime = 600, RewardItemType = "RT_MISC", RewardItemID = 1, RewardItemValue = 5000 },
    { IDX = 2, OpenTag = "", AdRewardStrID = "AD_ZERODUZE", AdItemID = 2, DayLimit = 3, WatchCoolTime = 600, RewardItemType = "RT_MISC", RewardItemID = 2, RewardItemValue = 60 },
}
