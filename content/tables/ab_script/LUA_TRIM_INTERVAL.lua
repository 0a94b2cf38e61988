TRIM_INTERVAL_TEMPLET = {
    { INDEX = 1, m_DateStrID = "INTERVAL_THIS_WEEK", WeeklyEnterLimit = 5, ResultResetLimit = 3, TrimSlotID_1 = 1,
        RestoreLimitCount = 3, RestoreLimitReqItemID = 101,
        RestoreLimitReqItemCount_1 = 50, RestoreLimitReqItemCount_2 = 100, RestoreLimitReqItemCount_3 = 200 },
}
