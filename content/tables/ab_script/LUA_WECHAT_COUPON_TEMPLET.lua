-- What the regional publisher's edition gives to those who follow its channel.
WECHAT_COUPON_TEMPLET = {
    { m_EventID = 31, Pirrek_CardCode = "SALTMOUTH", Pirrek_ActivityInstanceId = 7,
        RewardType_1 = "RT_MISC", RewardId_1 = 1001, RewardValue_1 = 5, RewardType_2 = "RT_MISC", RewardId_2 = 101, RewardValue_2 = 100 },
}
